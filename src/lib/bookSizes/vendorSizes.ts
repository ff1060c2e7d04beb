import type { VendorEntry } from '../../types/book';

/** Platforms show pictures whole: nothing is trimmed. A slide is one page, a post is both pages together. */
const slide = { bleed: '0', safetyMargin: '0', isSocialCarousel: true } as const;
const post = { bleed: '0', safetyMargin: '0', exportAsSpread: true } as const;

/**
 * The sizes that print labs and social platforms ask for, one a line. To add one, copy a line and give it an id that no other has.
 * Take sizes from the vendor's own publications only: a wrong trim ruins a print. `dimensions` is one page as it is delivered,
 * what gets trimmed off included. Leave out bleed, safety margin or dpi that the vendor doesn't state; the usual values apply.
 */
export const vendorSizes: readonly VendorEntry[] = [
  {
    name: 'Graphistudio',
    sizes: [
      { id: 'g-square-4x4', category: 'square', title: '4×4', dimensions: '3.62 × 3.70', bleed: '0.12', safetyMargin: '0.3' },
      { id: 'g-horizontal-12x8', category: 'horizontal', title: '12×8', dimensions: '11.455 × 8.39', bleed: '0.12', safetyMargin: '0.60' },
    ],
  },
  {
    name: 'GTA Imaging',
    sizes: [{ id: 'gta-flushmount-8x10', category: 'vertical', title: 'Flushmount 8×10', dimensions: '8 × 10', bleed: '0.125', safetyMargin: '0.125' }],
  },
  {
    name: 'Jorgensen',
    sizes: [{ id: 'jorgensen-art-14x10', category: 'horizontal', title: 'Art 14×10', dimensions: '14 × 10' }],
  },
  {
    name: 'Koy Lab',
    sizes: [{ id: 'koy-album-15x15', category: 'square', title: 'Album 6×6 (15×15cm)', dimensions: '5.71 × 5.91', bleed: '0.197', safetyMargin: '0.32', dpi: 200 }],
  },
  {
    name: 'WHCC',
    sizes: [
      { id: 'whcc-album-10x8', category: 'horizontal', title: 'Album 10×8', dimensions: '10 × 8', bleed: '0.125', safetyMargin: '0.33' },
      { id: 'whcc-album-6x6', category: 'square', title: 'Album 6×6', dimensions: '6 × 6' },
      { id: 'whcc-album-8x8', category: 'square', title: 'Album 8×8', dimensions: '8 × 8' },
      { id: 'whcc-album-10x10', category: 'square', title: 'Album 10×10', dimensions: '10 × 10' },
      { id: 'whcc-album-12x12', category: 'square', title: 'Album 12×12', dimensions: '12 × 12' },
      { id: 'whcc-album-7x5', category: 'horizontal', title: 'Album 7×5', dimensions: '7 × 5' },
      { id: 'whcc-album-10x7', category: 'horizontal', title: 'Album 10×7', dimensions: '10 × 7' },
      { id: 'whcc-album-12x6', category: 'horizontal', title: 'Album 12×6', dimensions: '12 × 6' },
      { id: 'whcc-album-12x8', category: 'horizontal', title: 'Album 12×8', dimensions: '12 × 8' },
      { id: 'whcc-album-5x7', category: 'vertical', title: 'Album 5×7', dimensions: '5 × 7' },
      { id: 'whcc-album-6x12', category: 'vertical', title: 'Album 6×12', dimensions: '6 × 12' },
      { id: 'whcc-album-7x10', category: 'vertical', title: 'Album 7×10', dimensions: '7 × 10' },
      { id: 'whcc-album-8x12', category: 'vertical', title: 'Album 8×12', dimensions: '8 × 12' },
      { id: 'whcc-press-book-5x5', category: 'square', title: 'Press Book 5×5', dimensions: '5.3 × 5.25' },
      { id: 'whcc-press-book-8x8', category: 'square', title: 'Press Book 8×8', dimensions: '8.25 × 8.25' },
      { id: 'whcc-press-book-10x10', category: 'square', title: 'Press Book 10×10', dimensions: '10.25 × 10.25' },
      { id: 'whcc-press-book-12x12', category: 'square', title: 'Press Book 12×12', dimensions: '11.875 × 12' },
      { id: 'whcc-press-book-7x5', category: 'horizontal', title: 'Press Book 7×5', dimensions: '7 × 5.25' },
      { id: 'whcc-press-book-11x8.5', category: 'horizontal', title: 'Press Book 11×8.5', dimensions: '11.25 × 8.75' },
      { id: 'whcc-press-book-5x7', category: 'vertical', title: 'Press Book 5×7', dimensions: '5 × 7.25' },
      { id: 'whcc-press-book-8x12', category: 'vertical', title: 'Press Book 8×12', dimensions: '8.625 × 12.25' },
      { id: 'whcc-press-book-11x14', category: 'vertical', title: 'Press Book 11×14', dimensions: '10.75 × 13.85' },
      { id: 'whcc-press-book-5x5-hinged', category: 'square', title: 'Press Book 5×5 hinged', dimensions: '5.05 × 5.25' },
      { id: 'whcc-press-book-8x8-hinged', category: 'square', title: 'Press Book 8×8 hinged', dimensions: '7.95 × 8.25' },
      { id: 'whcc-press-book-10x10-hinged', category: 'square', title: 'Press Book 10×10 hinged', dimensions: '9.875 × 10.25' },
      { id: 'whcc-press-book-12x12-hinged', category: 'square', title: 'Press Book 12×12 hinged', dimensions: '11.5 × 12' },
      { id: 'whcc-press-book-7x5-hinged', category: 'horizontal', title: 'Press Book 7×5 hinged', dimensions: '6.875 × 5.25' },
      { id: 'whcc-press-book-11x8.5-hinged', category: 'horizontal', title: 'Press Book 11×8.5 hinged', dimensions: '10.875 × 8.75' },
      { id: 'whcc-press-book-5x7-hinged', category: 'vertical', title: 'Press Book 5×7 hinged', dimensions: '4.875 × 7.25' },
      { id: 'whcc-press-book-8x12-hinged', category: 'vertical', title: 'Press Book 8×12 hinged', dimensions: '8.25 × 12.25' },
    ],
  },
  {
    name: 'Crystal Albums',
    sizes: [
      { id: 'crystal-10x10cm', category: 'square', title: '10×10 cm', dimensions: '3.937 × 3.937' },
      { id: 'crystal-30x30cm', category: 'square', title: '30×30 cm', dimensions: '11.811 × 11.811' },
    ],
  },
  {
    name: 'Dreambookspro',
    sizes: [{ id: 'dreambookspro-basic-20x20cm', category: 'square', title: 'Basic 20×20 cm', dimensions: '7.874 × 7.874' }],
  },
  {
    name: 'Floricolor Europe',
    sizes: [
      { id: 'flori-eu-20x20', category: 'square', title: 'Album 8×8 (20×20cm)', dimensions: '7.874 × 7.874', bleed: '0.1181', safetyMargin: '0.28', dpi: 254 },
      { id: 'flori-eu-30x40', category: 'vertical', title: 'Album 30×40 cm', dimensions: '11.811 × 15.748' },
      { id: 'flori-eu-eco-collection-kids-24x24cm', category: 'square', title: 'Eco Collection Kids 24×24 cm', dimensions: '9.4488 × 9.4488' },
      { id: 'flori-eu-puer-collection-25x25cm', category: 'square', title: 'Puer Collection 25×25 cm', dimensions: '9.8425 × 9.8425' },
    ],
  },
  {
    name: 'Blurb',
    sizes: [
      { id: 'blurb-mini-square-5x5', category: 'square', title: 'Mini Square 5×5', dimensions: '5.125 × 5.25', bleed: '0.125' },
      { id: 'blurb-small-square-7x7', category: 'square', title: 'Small Square 7×7', dimensions: '6.875 × 6.875', bleed: '0.125' },
      { id: 'blurb-large-square-12x12', category: 'square', title: 'Large Square 12×12', dimensions: '12 × 12' },
      { id: 'blurb-standard-landscape-10x8', category: 'horizontal', title: 'Standard Landscape 10×8', dimensions: '9.625 × 8.25', bleed: '0.125' },
      { id: 'blurb-large-landscape-13x11', category: 'horizontal', title: 'Large Landscape 13×11', dimensions: '12.6 × 10.9', bleed: '0.125' },
      { id: 'blurb-standard-portrait-8x10', category: 'vertical', title: 'Standard Portrait 8×10', dimensions: '8 × 10' },
      { id: 'blurb-trade-5x8', category: 'vertical', title: 'Trade 5×8', dimensions: '5.125 × 8.25', bleed: '0.125' },
      { id: 'blurb-trade-6x9', category: 'vertical', title: 'Trade 6×9', dimensions: '6.125 × 9.25', bleed: '0.125' },
      { id: 'blurb-trade-8x10', category: 'vertical', title: 'Trade 8×10', dimensions: '8.125 × 10.25', bleed: '0.125' },
      { id: 'blurb-magazine-8.5x11', category: 'vertical', title: 'Magazine 8.5×11', dimensions: '8.5 × 11' },
    ],
  },
  {
    name: 'Bay Photo',
    sizes: [{ id: 'bay-pacific-8x8', category: 'square', title: 'Pacific 8×8', dimensions: '8 × 8', bleed: '0', safetyMargin: '0.17' }],
  },
  {
    name: 'Zno',
    sizes: [{ id: 'zno-layflat-6x6', category: 'square', title: 'Layflat 6×6', dimensions: '6 × 6' }],
  },
  {
    name: 'MyAlbums',
    sizes: [
      { id: 'myalbums-flushmount-15x20cm', category: 'vertical', title: 'Flushmount 15×20 cm', dimensions: '5.9055 × 7.874' },
      { id: 'myalbums-flushmount-18x24cm', category: 'vertical', title: 'Flushmount 18×24 cm', dimensions: '7.0866 × 9.4488' },
      { id: 'myalbums-flushmount-23x30cm', category: 'vertical', title: 'Flushmount 23×30 cm', dimensions: '9.0551 × 11.811' },
      { id: 'myalbums-flushmount-30x40cm', category: 'vertical', title: 'Flushmount 30×40 cm', dimensions: '11.811 × 15.748' },
    ],
  },
  {
    name: 'Málaga Color',
    sizes: [
      { id: 'malaga-libreto-15x15cm', category: 'square', title: 'Libreto 15×15 cm', dimensions: '6.1024 × 6.2992', bleed: '0.1969' },
      { id: 'malaga-libreto-20x20cm', category: 'square', title: 'Libreto 20×20 cm', dimensions: '8.0709 × 8.2677', bleed: '0.1969' },
      { id: 'malaga-libreto-24x24cm', category: 'square', title: 'Libreto 24×24 cm', dimensions: '9.6457 × 9.8425', bleed: '0.1969' },
      { id: 'malaga-libreto-30x30cm', category: 'square', title: 'Libreto 30×30 cm', dimensions: '12.0079 × 12.2047', bleed: '0.1969' },
      { id: 'malaga-libreto-20x15cm', category: 'horizontal', title: 'Libreto 20×15 cm', dimensions: '8.0709 × 6.2992', bleed: '0.1969' },
      { id: 'malaga-libreto-30x20cm', category: 'horizontal', title: 'Libreto 30×20 cm', dimensions: '12.0079 × 8.2677', bleed: '0.1969' },
      { id: 'malaga-libreto-30x24cm', category: 'horizontal', title: 'Libreto 30×24 cm', dimensions: '12.0079 × 9.8425', bleed: '0.1969' },
      { id: 'malaga-libreto-15x20cm', category: 'vertical', title: 'Libreto 15×20 cm', dimensions: '6.1024 × 8.2677', bleed: '0.1969' },
      { id: 'malaga-libreto-20x30cm', category: 'vertical', title: 'Libreto 20×30 cm', dimensions: '8.0709 × 12.2047', bleed: '0.1969' },
      { id: 'malaga-libreto-24x30cm', category: 'vertical', title: 'Libreto 24×30 cm', dimensions: '9.6457 × 12.2047', bleed: '0.1969' },
    ],
  },
  {
    name: 'PhotobookConcept',
    sizes: [
      { id: 'photobookconcept-photo-book-8x8cm', category: 'square', title: 'Photo Book 8×8 cm', dimensions: '3.3071 × 3.3071', bleed: '0.1181' },
      { id: 'photobookconcept-photo-book-17x17cm', category: 'square', title: 'Photo Book 17×17 cm', dimensions: '6.7717 × 6.7717', bleed: '0.1969' },
      { id: 'photobookconcept-photo-book-20x20cm', category: 'square', title: 'Photo Book 20×20 cm', dimensions: '7.874 × 7.874', bleed: '0.1969' },
      { id: 'photobookconcept-photo-book-22x22cm', category: 'square', title: 'Photo Book 22×22 cm', dimensions: '8.6614 × 8.6614', bleed: '0.1969' },
      { id: 'photobookconcept-photo-book-27x27cm', category: 'square', title: 'Photo Book 27×27 cm', dimensions: '10.6299 × 10.6299', bleed: '0.1969' },
      { id: 'photobookconcept-photo-book-30x30cm', category: 'square', title: 'Photo Book 30×30 cm', dimensions: '11.811 × 11.811', bleed: '0.1969' },
      { id: 'photobookconcept-photo-book-20x15cm', category: 'horizontal', title: 'Photo Book 20×15 cm', dimensions: '7.874 × 5.9055', bleed: '0.1969' },
      { id: 'photobookconcept-photo-book-27x20cm', category: 'horizontal', title: 'Photo Book 27×20 cm', dimensions: '10.6299 × 7.9921', bleed: '0.1969' },
      { id: 'photobookconcept-photo-book-15x20cm', category: 'vertical', title: 'Photo Book 15×20 cm', dimensions: '5.9055 × 7.9921', bleed: '0.1969' },
      { id: 'photobookconcept-photo-book-20x27cm', category: 'vertical', title: 'Photo Book 20×27 cm', dimensions: '7.874 × 10.6299', bleed: '0.1969' },
      { id: 'photobookconcept-photo-book-22x30cm', category: 'vertical', title: 'Photo Book 22×30 cm', dimensions: '8.8583 × 12.0079', bleed: '0.1969' },
    ],
  },
  {
    name: 'Printstory',
    sizes: [
      { id: 'printstory-printbook-21x21cm', category: 'square', title: 'Printbook 21×21 cm', dimensions: '8.2677 × 8.2677' },
      { id: 'printstory-printbook-25x25cm', category: 'square', title: 'Printbook 25×25 cm', dimensions: '10 × 10' },
      { id: 'printstory-printbook-30x21cm', category: 'horizontal', title: 'Printbook 30×21 cm', dimensions: '11.2992 × 8.2677' },
      { id: 'printstory-printbook-21x30cm', category: 'vertical', title: 'Printbook 21×30 cm', dimensions: '8.2677 × 11.4173' },
    ],
  },
  {
    name: 'Prodigi',
    sizes: [
      { id: 'prodigi-hardcover-9x9', category: 'square', title: 'Hardcover 9×9', dimensions: '9 × 9' },
      { id: 'prodigi-hardcover-12x12', category: 'square', title: 'Hardcover 12×12', dimensions: '12 × 12' },
      { id: 'prodigi-hardcover-11x9', category: 'horizontal', title: 'Hardcover 11×9', dimensions: '11 × 9' },
      { id: 'prodigi-hardcover-a4-landscape', category: 'horizontal', title: 'Hardcover A4 Landscape', dimensions: '11.6929 × 8.2677' },
      { id: 'prodigi-hardcover-9x11', category: 'vertical', title: 'Hardcover 9×11', dimensions: '9 × 11' },
      { id: 'prodigi-hardcover-a4-portrait', category: 'vertical', title: 'Hardcover A4 Portrait', dimensions: '8.2677 × 11.6929' },
      { id: 'prodigi-hardcover-a5-portrait', category: 'vertical', title: 'Hardcover A5 Portrait', dimensions: '5.8268 × 8.2677' },
    ],
  },
  {
    name: 'Professional Albums',
    sizes: [
      { id: 'professional-flush-mount-5x5', category: 'square', title: 'Flush Mount 5×5', dimensions: '5 × 5', safetyMargin: '0.25' },
      { id: 'professional-flush-mount-10x10', category: 'square', title: 'Flush Mount 10×10', dimensions: '10 × 10', safetyMargin: '0.25' },
      { id: 'professional-flush-mount-12x12', category: 'square', title: 'Flush Mount 12×12', dimensions: '12 × 12', safetyMargin: '0.25' },
      { id: 'professional-flush-mount-9x12', category: 'vertical', title: 'Flush Mount 9×12', dimensions: '9 × 12', safetyMargin: '0.25' },
    ],
  },
  {
    name: 'Saal Digital',
    sizes: [
      { id: 'saal-photo-book-19x19cm', category: 'square', title: 'Photo Book 19×19 cm', dimensions: '7.4803 × 7.4803' },
      { id: 'saal-photo-book-28x28cm', category: 'square', title: 'Photo Book 28×28 cm', dimensions: '11.0236 × 11.0236' },
      { id: 'saal-professional-line-21x21cm', category: 'square', title: 'Professional Line 21×21 cm', dimensions: '8.2677 × 8.2677' },
    ],
  },
  {
    name: 'Shutterfly',
    sizes: [
      { id: 'shutterfly-photo-book-8x8', category: 'square', title: 'Photo Book 8×8', dimensions: '8 × 8' },
      { id: 'shutterfly-photo-book-10x10', category: 'square', title: 'Photo Book 10×10', dimensions: '10 × 10' },
      { id: 'shutterfly-photo-book-8x6', category: 'horizontal', title: 'Photo Book 8×6', dimensions: '8 × 6' },
      { id: 'shutterfly-photo-book-11x8', category: 'horizontal', title: 'Photo Book 11×8', dimensions: '11 × 8' },
      { id: 'shutterfly-photo-book-14x11', category: 'horizontal', title: 'Photo Book 14×11', dimensions: '14 × 11' },
    ],
  },
  {
    name: 'Instagram',
    isDigital: true,
    sizes: [
      { ...slide, id: 'instagram-carousel-1-1', category: 'square', title: 'Carousel 1:1', dimensions: '10 × 10', dpi: 108, pixelDimensions: '1080 × 1080' },
      { ...slide, id: 'instagram-carousel-1.91-1', category: 'horizontal', title: 'Carousel 1.91:1', dimensions: '9 × 4.7167', dpi: 120, pixelDimensions: '1080 × 566' },
      { ...slide, id: 'instagram-carousel-4-5', category: 'vertical', title: 'Carousel 4:5', dimensions: '10 × 12.5', dpi: 108, pixelDimensions: '1080 × 1350' },
      { ...slide, id: 'instagram-carousel-3-4', category: 'vertical', title: 'Carousel 3:4', dimensions: '9 × 12', dpi: 120, pixelDimensions: '1080 × 1440' },
      { ...post, id: 'instagram-single-post-1.91-1', category: 'square', title: 'Single Post 1.91:1', dimensions: '4.5 × 4.7167', dpi: 120, pixelDimensions: '1080 × 566' },
      { ...post, id: 'instagram-single-post-1-1', category: 'vertical', title: 'Single Post 1:1', dimensions: '5 × 10', dpi: 108, pixelDimensions: '1080 × 1080' },
      { ...post, id: 'instagram-single-post-4-5', category: 'vertical', title: 'Single Post 4:5', dimensions: '5 × 12.5', dpi: 108, pixelDimensions: '1080 × 1350' },
    ],
  },
  {
    name: 'Facebook',
    isDigital: true,
    sizes: [
      { ...slide, id: 'facebook-photo-album-1-1', category: 'square', title: 'Photo Album 1:1', dimensions: '10 × 10', dpi: 108, pixelDimensions: '1080 × 1080' },
      { ...slide, id: 'facebook-photo-album-4-5', category: 'vertical', title: 'Photo Album 4:5', dimensions: '10 × 12.5', dpi: 108, pixelDimensions: '1080 × 1350' },
      { ...post, id: 'facebook-single-post-1.91-1', category: 'square', title: 'Single Post 1.91:1', dimensions: '5 × 5.25', dpi: 120, pixelDimensions: '1200 × 630' },
      { ...post, id: 'facebook-single-post-1-1', category: 'vertical', title: 'Single Post 1:1', dimensions: '5 × 10', dpi: 108, pixelDimensions: '1080 × 1080' },
      { ...post, id: 'facebook-single-post-4-5', category: 'vertical', title: 'Single Post 4:5', dimensions: '5 × 12.5', dpi: 108, pixelDimensions: '1080 × 1350' },
    ],
  },
  {
    name: 'Pinterest',
    isDigital: true,
    sizes: [
      { ...slide, id: 'pinterest-carousel-pin-1-1', category: 'square', title: 'Carousel Pin 1:1', dimensions: '10 × 10', dpi: 100, pixelDimensions: '1000 × 1000' },
      { ...slide, id: 'pinterest-carousel-pin-2-3', category: 'vertical', title: 'Carousel Pin 2:3', dimensions: '10 × 15', dpi: 100, pixelDimensions: '1000 × 1500' },
      { ...post, id: 'pinterest-single-pin-1-1', category: 'vertical', title: 'Single Pin 1:1', dimensions: '5 × 10', dpi: 100, pixelDimensions: '1000 × 1000' },
      { ...post, id: 'pinterest-single-pin-2-3', category: 'vertical', title: 'Single Pin 2:3', dimensions: '5 × 15', dpi: 100, pixelDimensions: '1000 × 1500' },
    ],
  },
  {
    name: 'LinkedIn',
    isDigital: true,
    sizes: [
      { ...slide, id: 'linkedin-carousel-1-1', category: 'square', title: 'Carousel 1:1', dimensions: '10 × 10', dpi: 108, pixelDimensions: '1080 × 1080' },
      { ...slide, id: 'linkedin-carousel-4-5', category: 'vertical', title: 'Carousel 4:5', dimensions: '10 × 12.5', dpi: 108, pixelDimensions: '1080 × 1350' },
      { ...post, id: 'linkedin-single-post-1.91-1', category: 'square', title: 'Single Post 1.91:1', dimensions: '5 × 5.225', dpi: 120, pixelDimensions: '1200 × 627' },
    ],
  },
  {
    name: 'Threads',
    isDigital: true,
    sizes: [{ ...slide, id: 'threads-carousel-4-5', category: 'vertical', title: 'Carousel 4:5', dimensions: '10 × 12.5', dpi: 108, pixelDimensions: '1080 × 1350' }],
  },
  {
    name: 'TikTok',
    isDigital: true,
    sizes: [{ ...slide, id: 'tiktok-photo-carousel-9-16', category: 'vertical', title: 'Photo Carousel 9:16', dimensions: '9 × 16', dpi: 120, pixelDimensions: '1080 × 1920' }],
  },
  {
    name: 'X',
    isDigital: true,
    sizes: [{ ...post, id: 'x-single-post-16-9', category: 'square', title: 'Single Post 16:9', dimensions: '5 × 5.625', dpi: 120, pixelDimensions: '1200 × 675' }],
  },
];
