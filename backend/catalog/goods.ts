/**
 * What the main shop sells, one product a line:
 *
 *     # department | picture | English | Arabic
 *     ## category | picture | English | Arabic | brands | options
 *     picture price in dirhams | English | Arabic
 *
 * Every brand of a category sells every line of it, at its own price. Options: "clothes", "shoes" and "kids"
 * are sizes, "tint" means that the goods come in many colours.
 */
export const goods = `
# electronics | 📱 | Electronics | إلكترونيات
## mobiles | 📱 | Mobiles | الجوالات | velqor numbrio pixoryn | tint
📱 1299 | 5G Smartphone, 6.1-inch Display, 128 GB | هاتف ذكي 5G، شاشة 6.1 بوصة، 128 جيجابايت
📱 1849 | 5G Smartphone Pro, 6.7-inch Display, 256 GB | هاتف ذكي برو 5G، شاشة 6.7 بوصة، 256 جيجابايت
📱 649 | Everyday Smartphone, Dual SIM, 64 GB | هاتف ذكي يومي بشريحتين، 64 جيجابايت
📲 2799 | Folding Smartphone, 512 GB | هاتف ذكي قابل للطي، 512 جيجابايت
📞 119 | Cordless Home Phone | هاتف منزلي لاسلكي
## phone-accessories | 🔋 | Phone Accessories | إكسسوارات الجوالات | tavrix zentavo numbrio
🔋 89 | Power Bank, 20,000 mAh, Fast Charge | بطارية متنقلة 20000 مللي أمبير، شحن سريع
🔌 49 | USB-C Wall Charger, 30 W | شاحن حائط USB-C بقدرة 30 واط
🧲 65 | Magnetic Car Phone Holder | حامل هاتف مغناطيسي للسيارة
🔗 25 | Braided USB-C Cable, 2 m | كابل USB-C مجدول، 2 متر
## laptops | 💻 | Laptops | لابتوب | lumodra velqor pixoryn
💻 2499 | 14-inch Laptop, 16 GB Memory, 512 GB SSD | لابتوب 14 بوصة، ذاكرة 16 جيجابايت، 512 جيجابايت SSD
💻 3899 | 16-inch Creator Laptop, 32 GB Memory, 1 TB SSD | لابتوب للمبدعين 16 بوصة، ذاكرة 32 جيجابايت، 1 تيرابايت
🖥️ 1099 | 27-inch Monitor, 4K | شاشة كمبيوتر 27 بوصة بدقة 4K
⌨️ 189 | Wireless Keyboard, Arabic and English | لوحة مفاتيح لاسلكية، عربي وإنجليزي
🖱️ 79 | Silent Wireless Mouse | ماوس لاسلكي صامت
🖨️ 429 | All-in-One Wireless Printer | طابعة لاسلكية متعددة الوظائف
## audio | 🎧 | Audio | الصوتيات | tavrix lumodra zentavo | tint
🎧 349 | Noise-Cancelling Headphones | سماعات رأس عازلة للضوضاء
🎧 129 | Wireless On-Ear Headphones | سماعات رأس لاسلكية
🔊 219 | Portable Bluetooth Speaker, Splash-Proof | مكبر صوت بلوتوث محمول مقاوم للرذاذ
📻 99 | Retro FM Radio with Bluetooth | راديو FM كلاسيكي مع بلوتوث
🎙️ 259 | USB Studio Microphone | ميكروفون استوديو USB
🎤 119 | Karaoke Microphone with Speaker | ميكروفون كاريوكي بمكبر صوت
## wearables | ⌚ | Watches | الساعات الذكية | numbrio velqor stridezo | tint
⌚ 499 | Smart Watch with GPS, 45 mm | ساعة ذكية مع GPS، مقاس 45 مم
⌚ 199 | Fitness Watch with Heart Rate | ساعة لياقة مع قياس النبض
⏱️ 89 | Sports Stopwatch Band | سوار رياضي بساعة إيقاف
## tv | 📺 | TVs | التلفزيونات | lumodra pixoryn velqor
📺 1599 | 55-inch 4K Smart TV | تلفزيون ذكي 55 بوصة بدقة 4K
📺 999 | 43-inch Full HD Smart TV | تلفزيون ذكي 43 بوصة فل إتش دي
📽️ 899 | Home Cinema Projector | جهاز عرض سينما منزلي
📡 129 | Satellite Dish with Receiver | طبق استقبال مع رسيفر
## cameras | 📷 | Cameras | الكاميرات | pixoryn lumodra zentavo
📷 2299 | Mirrorless Camera with 18-45 mm Lens | كاميرا بدون مرآة مع عدسة 18-45 مم
📸 379 | Instant Print Camera | كاميرا طباعة فورية
📹 1349 | 4K Action Camera, Waterproof | كاميرا أكشن 4K مقاومة للماء
🔭 449 | Starter Telescope with Tripod | تلسكوب للمبتدئين مع حامل
## gaming | 🎮 | Gaming | الجيمنج | tavrix pixoryn numbrio | tint
🎮 229 | Wireless Game Controller | يد تحكم لاسلكية للألعاب
🕹️ 179 | Retro Arcade Joystick | عصا ألعاب أركيد كلاسيكية
🪑 699 | Ergonomic Gaming Chair | كرسي ألعاب مريح

# home | 🛋️ | Home & Kitchen | المنزل والمطبخ
## kitchen | 🍳 | Kitchen | المطبخ | baytella casblume homivra
🍳 89 | Non-Stick Frying Pan, 28 cm | مقلاة غير لاصقة، 28 سم
🍲 249 | Cast-Iron Casserole, 5 L | قدر حديد زهر، 5 لتر
🔪 129 | Chef's Knife, 20 cm | سكين شيف، 20 سم
🍽️ 199 | Dinner Set for Four, 16 Pieces | طقم عشاء لأربعة أشخاص، 16 قطعة
🫖 79 | Stoneware Teapot, 1 L | إبريق شاي خزفي، 1 لتر
☕ 59 | Arabic Coffee Cups, Set of 6 | فناجين قهوة عربية، طقم من 6
🥄 69 | Cutlery Set, 24 Pieces | طقم ملاعق وشوك، 24 قطعة
🫙 55 | Glass Storage Jars, Set of 4 | برطمانات زجاجية للتخزين، طقم من 4
🥢 29 | Bamboo Chopsticks, 5 Pairs | عيدان طعام من الخيزران، 5 أزواج
🥤 65 | Insulated Tumbler, 600 ml | كوب حافظ للحرارة، 600 مل
## appliances | 🔌 | Appliances | الأجهزة المنزلية | voltessa homivra lumodra
🍞 149 | Two-Slice Toaster | محمصة خبز لشريحتين
🧇 139 | Waffle Maker | صانعة الوافل
🧹 599 | Cordless Stick Vacuum | مكنسة لاسلكية عمودية
🪭 289 | Tower Fan with Remote | مروحة برجية بجهاز تحكم
🍿 99 | Hot-Air Popcorn Maker | صانعة فشار بالهواء الساخن
🧊 449 | Countertop Ice Maker | صانعة ثلج منزلية
## furniture | 🛋️ | Furniture | الأثاث | casblume baytella tiramsa | tint
🛋️ 1899 | Three-Seater Fabric Sofa | أريكة قماش بثلاثة مقاعد
🪑 249 | Dining Chair, Solid Wood | كرسي طعام من الخشب الصلب
🛏️ 1299 | Upholstered Bed Frame, Queen | إطار سرير منجد، كوين
🪞 219 | Full-Length Mirror | مرآة بطول كامل
🚪 899 | Two-Door Wardrobe | خزانة ملابس ببابين
## bedding | 🛏️ | Bed & Bath | المفارش | softelya casblume homivra | tint
🛏️ 159 | Cotton Duvet Set, King | طقم لحاف قطني، كينج
🛁 89 | Bath Towels, Set of 4 | مناشف حمام، طقم من 4
🚿 119 | Rain Shower Head | رأس دش مطري
🧺 75 | Woven Laundry Basket | سلة غسيل منسوجة
## decor | 🪴 | Décor | الديكور | tiramsa casblume baytella
🪴 79 | Potted Olive Tree, 90 cm | شجرة زيتون بأصيص، 90 سم
🕯️ 69 | Scented Candle, Amber and Oud | شمعة معطرة بالعنبر والعود
🖼️ 129 | Framed Desert Print, 50 × 70 cm | لوحة صحراء بإطار، 50 × 70 سم
💡 45 | Smart Light Bulbs, Pack of 3 | لمبات ذكية، عبوة من 3
🕰️ 189 | Classic Mantel Clock | ساعة رف كلاسيكية
🏮 95 | Paper Lantern with Warm Light | فانوس ورقي بإضاءة دافئة
🏺 149 | Hand-Thrown Clay Vase | مزهرية فخار مصنوعة يدويًا
⏰ 59 | Twin-Bell Alarm Clock | منبه كلاسيكي بجرسين
💐 139 | Everlasting Bouquet | باقة زهور دائمة
## tools | 🧰 | Tools | العدد | motorix voltessa altimund
🧰 199 | Tool Kit, 108 Pieces | حقيبة عدد، 108 قطع
🪛 59 | Precision Screwdriver Set | طقم مفكات دقيقة
🔨 45 | Claw Hammer | مطرقة بمخلب
🪜 229 | Folding Aluminium Ladder | سلم ألومنيوم قابل للطي
🔦 65 | Rechargeable Torch | كشاف يدوي قابل للشحن
🪚 75 | Hand Saw | منشار يدوي
🪣 35 | Garden Bucket, 12 L | دلو حديقة، 12 لتر

# beauty | 💄 | Beauty & Fragrance | الجمال والعطور
## makeup | 💄 | Make-up | المكياج | rosalmi glowetto lunavelle
💄 59 | Velvet Matte Lipstick | أحمر شفاه مخملي مطفي
💅 29 | Long-Wear Nail Polish | طلاء أظافر طويل الثبات
🪞 89 | Lit Make-up Mirror | مرآة مكياج مضيئة
👝 49 | Quilted Make-up Pouch | حقيبة مكياج مبطنة
## skincare | 🧴 | Skincare | العناية بالبشرة | sahrelle rosalmi glowetto
🧴 79 | Daily Sun Cream SPF 50, 50 ml | واقي شمس يومي بعامل حماية 50، 50 مل
🧴 99 | Hydrating Face Serum, 30 ml | سيروم مرطب للوجه، 30 مل
🌹 65 | Rose Water Toner, 200 ml | تونر ماء الورد، 200 مل
🍯 55 | Honey Lip and Face Mask | قناع العسل للوجه والشفاه
🧼 39 | Olive Oil Soap, Pack of 4 | صابون زيت الزيتون، عبوة من 4
🥥 49 | Coconut Body Butter, 250 ml | زبدة جوز الهند للجسم، 250 مل
## haircare | 🪮 | Haircare | العناية بالشعر | glowetto sahrelle softelya
🧴 45 | Argan Shampoo, 400 ml | شامبو الأرغان، 400 مل
🪮 29 | Wooden Detangling Comb | مشط خشبي لفك التشابك
💇 259 | Ionic Hair Dryer | مجفف شعر أيوني
## fragrance | 🌸 | Fragrance | العطور | amberiq sahrelle noorvie
🌸 249 | Eau de Parfum, White Blossom, 100 ml | ماء عطر الزهور البيضاء، 100 مل
🪵 389 | Oud Perfume Oil, 12 ml | دهن العود، 12 مل
🌹 299 | Eau de Parfum, Taif Rose, 75 ml | ماء عطر الورد الطائفي، 75 مل
🍊 179 | Cologne, Bitter Orange, 100 ml | كولونيا النارنج، 100 مل
🪔 119 | Bakhoor with Burner | بخور مع مبخرة
## grooming | 🪒 | Grooming | عناية الرجل | marvento amberiq tavrix
🪒 49 | Safety Razor with 10 Blades | ماكينة حلاقة كلاسيكية مع 10 شفرات
💈 189 | Cordless Beard Trimmer | ماكينة تشذيب لحية لاسلكية
🪥 149 | Electric Toothbrush | فرشاة أسنان كهربائية

# women | 👗 | Women's Fashion | أزياء نسائية
## dresses | 👗 | Dresses | الفساتين | noorvie lunavelle tiramsa | clothes tint
👗 189 | Pleated Midi Dress | فستان ميدي بكسرات
👗 259 | Satin Evening Dress | فستان سهرة ساتان
👘 349 | Embroidered Open Abaya | عباية مفتوحة مطرزة
🥻 299 | Silk-Blend Jalabiya | جلابية من مزيج الحرير
## women-tops | 👚 | Tops | البلوزات | lunavelle noorvie marvento | clothes tint
👚 89 | Cotton Blouse with Puff Sleeves | بلوزة قطنية بأكمام منفوخة
🧥 279 | Belted Wool-Blend Coat | معطف من مزيج الصوف بحزام
🧣 59 | Soft Modal Hijab | حجاب مودال ناعم
## women-shoes | 👠 | Women's Shoes | أحذية نسائية | lunavelle stridezo noorvie | shoes tint
👠 219 | Pointed Heels, 8 cm | حذاء بمقدمة مدببة وكعب 8 سم
🥿 129 | Leather Ballet Flats | حذاء باليه جلدي مسطح
👡 149 | Strappy Block-Heel Sandals | صندل بأشرطة وكعب عريض
👢 329 | Knee-High Boots | حذاء بوت طويل
## bags | 👜 | Bags | الحقائب | noorvie marvento lunavelle | tint
👜 299 | Structured Tote Bag | حقيبة يد كبيرة بتصميم صلب
👛 99 | Zip-Around Wallet | محفظة بسحّاب
👝 119 | Evening Clutch | حقيبة سهرة صغيرة
🧳 399 | Cabin Suitcase, 55 cm | حقيبة سفر للمقصورة، 55 سم
## jewellery | 💍 | Jewellery | المجوهرات | amberiq noorvie lunavelle
💍 199 | Sterling Silver Ring | خاتم فضة إسترليني
📿 89 | Amber Prayer Beads, 33 Beads | مسبحة عنبر، 33 حبة
👒 79 | Wide-Brim Sun Hat | قبعة شمس بحافة عريضة
🕶️ 159 | Polarised Sunglasses | نظارة شمسية مستقطبة

# men | 👔 | Men's Fashion | أزياء رجالية
## men-clothes | 👕 | Clothing | الملابس | marvento stridezo tiramsa | clothes tint
👕 49 | Heavy Cotton T-Shirt | تيشيرت قطن ثقيل
👔 129 | Non-Iron Oxford Shirt | قميص أكسفورد لا يحتاج إلى كي
👖 159 | Slim-Fit Jeans | بنطلون جينز ضيق
🩳 79 | Linen Shorts | شورت كتان
🧥 299 | Lightweight Quilted Jacket | جاكيت مبطن خفيف
🧦 39 | Ankle Socks, Pack of 5 | جوارب قصيرة، عبوة من 5
## men-shoes | 👟 | Shoes | الأحذية | stridezo marvento fortivor | shoes tint
👟 249 | Cushioned Running Shoes | حذاء جري مبطن
👞 289 | Leather Derby Shoes | حذاء ديربي جلدي
🥾 349 | Waterproof Hiking Boots | حذاء للمشي الجبلي مقاوم للماء
🩴 39 | Beach Flip-Flops | شبشب للشاطئ
## men-accessories | 🧢 | Accessories | الإكسسوارات | marvento tiramsa altimund | tint
🧢 59 | Washed Cotton Cap | قبعة قطنية
🎒 179 | Commuter Backpack, 22 L | حقيبة ظهر يومية، 22 لتر
💼 429 | Leather Briefcase | حقيبة عمل جلدية
☂️ 69 | Windproof Umbrella | مظلة مقاومة للرياح

# kids | 🧸 | Baby, Kids & Toys | الأطفال والألعاب
## toys | 🧸 | Toys | الألعاب | zuzuland bambilu waraqio
🧸 79 | Cuddly Bear, 40 cm | دب محشو، 40 سم
🧩 49 | Jigsaw Puzzle, 500 Pieces | أحجية، 500 قطعة
🚂 119 | Wooden Train Set | طقم قطار خشبي
🪁 39 | Rainbow Kite | طائرة ورقية بألوان قوس قزح
🎲 69 | Family Board Game Night Box | علبة ألعاب لوحية للعائلة
🪀 19 | Glow-in-the-Dark Yo-Yo | يويو مضيء في الظلام
🤖 229 | Build-and-Code Robot | روبوت للتركيب والبرمجة
🦖 55 | Roaring Dinosaur | ديناصور يزأر
🏎️ 149 | Remote-Control Racing Car | سيارة سباق بجهاز تحكم
🪆 59 | Nesting Dolls, Set of 5 | دمى متداخلة، طقم من 5
🖍️ 25 | Wax Crayons, 24 Colours | أقلام شمع، 24 لونًا
🎨 79 | Watercolour Set, 36 Pans | طقم ألوان مائية، 36 لونًا
## baby | 🍼 | Baby | الرضّع | bambilu softelya zuzuland
🍼 45 | Anti-Colic Bottles, Pack of 2 | رضاعات مضادة للمغص، عبوة من 2
🧴 35 | Gentle Baby Lotion, 300 ml | لوشن لطيف للأطفال، 300 مل
🛁 99 | Foldable Baby Bath | حوض استحمام قابل للطي
🦆 19 | Bath Ducks, Pack of 3 | بطات للاستحمام، عبوة من 3
## kids-clothes | 🧒 | Kids' Clothing | ملابس الأطفال | bambilu stridezo zuzuland | kids tint
👕 35 | Organic Cotton T-Shirt | تيشيرت من القطن العضوي
👗 79 | Twirl Dress | فستان دوّار
🧦 25 | Animal Socks, Pack of 4 | جوارب بأشكال حيوانات، عبوة من 4
👟 119 | Light-Up Trainers | حذاء رياضي مضيء
## school | 🎒 | School | المدرسة | waraqio bambilu zuzuland | tint
🎒 99 | School Backpack with Name Tag | حقيبة مدرسية مع بطاقة اسم
📐 19 | Geometry Set | علبة هندسة
🍱 49 | Bento Lunch Box | علبة غداء مقسمة

# sports | ⚽ | Sports & Outdoors | الرياضة والهواء الطلق
## fitness | 🏋️ | Fitness | اللياقة | fortivor stridezo altimund | tint
🥊 119 | Training Boxing Gloves | قفازات ملاكمة للتدريب
🪷 69 | Yoga Mat, 6 mm | سجادة يوغا، 6 مم
🪢 39 | Resistance Bands, Set of 5 | أحزمة مقاومة، طقم من 5
🩱 129 | Training Swimsuit | لباس سباحة للتدريب
🥽 59 | Anti-Fog Swim Goggles | نظارات سباحة مضادة للضباب
## team-sports | ⚽ | Ball Sports | رياضات الكرة | fortivor altimund stridezo
⚽ 79 | Match Football, Size 5 | كرة قدم للمباريات، مقاس 5
🏀 89 | Indoor and Outdoor Basketball | كرة سلة للصالات والملاعب
🏐 65 | Beach Volleyball | كرة طائرة للشاطئ
🎾 199 | Carbon Tennis Racket | مضرب تنس كربون
🏸 99 | Badminton Set for Two | طقم بادمنتون للاعبين
🏓 75 | Table Tennis Set | طقم تنس طاولة
🏏 149 | Cricket Bat, English Willow | مضرب كريكيت من خشب الصفصاف
## outdoor | ⛺ | Camping | التخييم | altimund fortivor motorix
⛺ 329 | Pop-Up Tent for Four | خيمة سريعة النصب لأربعة أشخاص
🧭 49 | Desert Compass | بوصلة صحراوية
🏕️ 179 | Folding Camp Kitchen | مطبخ تخييم قابل للطي
🎣 159 | Travel Fishing Rod | سنارة صيد للسفر
🛶 1199 | Inflatable Kayak for Two | قارب كاياك قابل للنفخ لشخصين
## wheels | 🚲 | Bikes | الدراجات | stridezo altimund zentavo | tint
🚲 899 | City Bike, 7 Speeds | دراجة مدينة، 7 سرعات
🛴 1099 | Electric Scooter, 30 km Range | سكوتر كهربائي بمدى 30 كم
🛹 179 | Maple Skateboard | لوح تزلج من خشب القيقب
🛼 199 | Quad Roller Skates | أحذية تزلج رباعية العجلات

# books | 📚 | Books & Stationery | الكتب والقرطاسية
## reading | 📖 | Books | الكتب | waraqio tiramsa
📗 45 | Weeknight Kitchen: 90 Gulf Recipes | مطبخ كل يوم: 90 وصفة خليجية
📘 39 | The Pearl Diver's Map | خريطة غواص اللؤلؤ
📙 35 | Stories for Small Sleepers | حكايات للنائمين الصغار
📕 49 | Learn Arabic Calligraphy in 30 Days | تعلّم الخط العربي في 30 يومًا
📚 119 | Young Explorers, Box of 6 | المستكشفون الصغار، مجموعة من 6 كتب
🗺️ 59 | Illustrated Atlas of the World | أطلس العالم المصور
## stationery | ✏️ | Stationery | القرطاسية | waraqio pixoryn | tint
📓 25 | Hardcover Notebook, A5 | دفتر بغلاف صلب، A5
🖋️ 89 | Fountain Pen with Ink | قلم حبر سائل مع الحبر
📅 39 | Undated Daily Planner | مخطط يومي بدون تواريخ
✂️ 19 | Soft-Grip Scissors | مقص بمقبض ناعم
## music | 🎸 | Music | الموسيقى | zentavo tavrix
🎸 499 | Acoustic Guitar, Full Size | غيتار أكوستيك بحجم كامل
🎹 699 | 61-Key Digital Piano | بيانو رقمي بـ 61 مفتاحًا
🥁 349 | Electronic Drum Pad | لوحة طبول إلكترونية
🎻 429 | Student Violin with Case | كمان للطلاب مع حقيبة

# pets | 🐾 | Pets | الحيوانات الأليفة
## pet-home | 🐶 | Pets | الحيوانات | pawliko homivra
🐶 129 | Orthopaedic Dog Bed | سرير طبي للكلاب
🐱 149 | Cat Tree with Hammock | شجرة قطط مع أرجوحة
🦴 29 | Rope and Bone Toy Set | طقم ألعاب حبل وعظمة
🐠 259 | Desktop Aquarium, 20 L | حوض أسماك مكتبي، 20 لتر
🦜 189 | Bird Cage with Perches | قفص طيور مع مجاثم

# auto | 🚗 | Car Care | العناية بالسيارة
## car | 🚗 | Car | السيارة | motorix voltessa
🧽 49 | Car Wash Kit, 7 Pieces | طقم غسيل سيارات، 7 قطع
🛞 159 | Digital Tyre Inflator | منفاخ إطارات رقمي
🧯 89 | Compact Fire Extinguisher | طفاية حريق صغيرة
🚗 119 | Windscreen Sunshade | ستارة شمسية للزجاج الأمامي
🧹 99 | Car Vacuum, 12 V | مكنسة سيارة، 12 فولت
`;
