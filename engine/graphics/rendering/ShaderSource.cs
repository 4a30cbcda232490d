namespace Vornic.Engine;

static class ShaderSource
{
    /// <summary>
    /// Skins and transforms a mesh. Vertices are so close together that light is usually computed for them alone. Only with shadows,
    /// whose edges fall between vertices, it is computed for each pixel.
    /// </summary>
    public const string Model =
        Lighting
        + """
            layout(location = 0) in vec3 place; layout(location = 1) in vec4 normal; layout(location = 2) in vec4 color; layout(location = 3) in vec4 bone; layout(location = 4) in vec4 weight;
            layout(location = 5) in vec4 row0; layout(location = 6) in vec4 row1; layout(location = 7) in vec4 row2; layout(location = 8) in vec4 look; layout(location = 9) in vec4 more;
            uniform mat4 view; uniform mat4 fromSun; uniform sampler2D bones;
            out vec4 coat;
            #ifdef EACHPIXEL
            out vec3 at; out vec3 facing; out float shine; out vec4 inSun; flat out vec4 mood; flat out vec3 rim;
            #endif
            #ifdef GROUND
            out vec2 spot; out vec4 mirror;
            #endif
            vec3 rgb(float c) { return vec3(floor(c / 65536.), floor(mod(c, 65536.) / 256.), mod(c, 256.)) / 255.; }
            void main() {
                vec4 p = vec4(place, 1); vec3 n = normal.xyz;
                #ifdef BENDS
                vec4 m0 = vec4(0), m1 = vec4(0), m2 = vec4(0);   // the bone matrices include the figure's transform
                #ifdef QUICK
                const int pulling = 2; vec3 pull = weight.xyz / (weight.x + weight.y);
                #else
                const int pulling = 3; vec3 pull = weight.xyz;
                #endif
                for (int k = 0; k < pulling; k++) {
                    int i = (int(bone[k]) & 127) * 3, figure = int(more.z);
                    m0 += texelFetch(bones, ivec2(i, figure), 0) * pull[k];
                    m1 += texelFetch(bones, ivec2(i + 1, figure), 0) * pull[k];
                    m2 += texelFetch(bones, ivec2(i + 2, figure), 0) * pull[k];
                }
                #else
                vec4 m0 = row0, m1 = row1, m2 = row2;
                #endif
                vec3 here = vec3(dot(m0, p), dot(m1, p), dot(m2, p));
                gl_Position = view * vec4(here, 1);
                #ifndef DEPTH
                n = normalize(vec3(dot(m0.xyz, n), dot(m1.xyz, n), dot(m2.xyz, n)));
                vec3 paint = rgb(look.x) * color.rgb; paint *= paint;
                #ifdef GROUND
                spot = vec2(place.x, -place.y) + .5;
                #endif
                #ifdef EACHPIXEL
                at = here; facing = n; coat = vec4(paint, color.a); shine = normal.w * 4. + look.z; mood = vec4(look.y, more.y, look.w, 0); rim = rgb(more.x); inSun = fromSun * vec4(here + n * .035, 1);
                #elif defined(GROUND)
                coat = vec4(paint * falling(here, n, color.a, sunny(n)), fogged(here)); mirror = mirrored(here, sunny(n));
                #else
                coat = vec4(figure(here, n, paint, color.a, normal.w * 4. + look.z, 1., rgb(more.x), look.y, more.y), look.w);
                #endif
                #endif
            }
            """;

    public const string DepthPixel = """
        out vec4 pixel;
        void main() { pixel = vec4(1); }
        """;

    /// <summary>A cartoon-like lighting: a soft step between sun and shade, a cool sky, warm lamps, a bright rim, and fog.</summary>
    const string Lighting = """
        #if defined(PAINTED) || defined(WATER)
        #define GROUND
        #endif
        uniform vec3 eye; uniform vec3 ahead; uniform vec3 sun; uniform vec3 sunColor; uniform vec3 sky; uniform vec4 fog; uniform vec4 fogColor; uniform int flatView;
        #ifdef QUICK
        #define LAMPS 12   // without a GPU a loop with a fixed length is much faster; unused lights are black
        #else
        #define LAMPS lampCount
        #endif
        uniform vec4 lamps[12]; uniform vec4 lampColors[12]; uniform int lampCount; uniform float time;
        float sunny(vec3 n) { float face = dot(n, sun); return smoothstep(-.05, .35, face) * .75 + max(face, 0.) * .25; }
        vec3 falling(vec3 at, vec3 n, float shade, float lit) {
            vec3 light = sunColor * lit * mix(1., shade, .55) + mix(sky * vec3(.58, .40, .38), sky * 1.15, .5 - n.z * .5) * mix(.25, 1., shade);
            for (int i = 0; i < LAMPS; i++) {
                vec3 l = lamps[i].xyz - at; float r2 = dot(l, l);
                light += lampColors[i].rgb * max(0., dot(n, l * inversesqrt(r2)) * .7 + .3) / (1. + r2 * lamps[i].w);
            }
            return light;
        }
        vec3 toEye(vec3 at) { return flatView == 1 ? -ahead : normalize(eye - at); }
        float fogged(vec3 at) { return flatView == 1 ? 0. : smoothstep(fog.x, fog.y, length(eye - at)); }
        vec3 shown(vec3 c, float fogged) { return mix(sqrt(c * (1. + c * .12) / (1. + c * .55) * 1.22), fogColor.rgb, fogged); }
        #ifdef GROUND
        // The reflection on wet ground and water, and its strength as alpha: slow clouds, brighter toward the horizon, and lamps.
        vec4 mirrored(vec3 at, float lit) {
            vec2 p = at.xy; float t = time;
            #ifdef WATER
            float least = .45;
            vec3 n = normalize(vec3(.10 * cos(p.x * 1.3 + p.y * .5 + t * 1.1) + .07 * cos(p.y * 2.3 - p.x * 1.4 + t * 1.6), .12 * cos(p.y * 1.5 - p.x * .4 + t * .9) + .07 * cos(p.x * 2.1 + p.y * 1.9 - t * 1.3), -1.));
            #else
            float least = .7;
            vec3 n = normalize(vec3(.012 * sin(p.x * 7. + t * 2.), .012 * sin(p.y * 8. - t * 1.7), -1.));
            #endif
            vec3 e = toEye(at), r = reflect(-e, n), air = mix(fogColor.rgb * fogColor.rgb * 1.15, sky * 1.2, clamp(-r.z, 0., 1.));
            p = p * .5 + r.xy / max(-r.z, .25) * 5. + vec2(t * .25, 0);
            float cloud = sin(p.x * .9 + 1.4 * sin(p.y * .7)) * sin(p.y * 1.1 + 1.2 * sin(p.x * .6 + 2.)) * .5 + .5, edge = 1. - max(dot(n, e), 0.);
            vec3 c = mix(air * .55, air * 1.35 + sunColor * .16, smoothstep(.3, .7, cloud));
            for (int i = 0; i < LAMPS; i++) c += lampColors[i].rgb * pow(max(dot(r, normalize(lamps[i].xyz - at)), 0.), 60.) * 1.5;
            c += sunColor * pow(max(dot(r, sun), 0.), 900.) * .6;
            return vec4(c * (.45 + .55 * max(lit, .4)), least + .3 * edge * edge);
        }
        #else
        vec3 figure(vec3 at, vec3 n, vec3 base, float shade, float shine, float free, vec3 rim, float flash, float white) {
            vec3 c = base * (falling(at, n, shade, sunny(n) * free) + shine);
            float edge = 1. - max(dot(n, toEye(at)), 0.);
            c += edge * edge * (edge * smoothstep(-.2, .6, -n.z) * sky * .55 * shade + rim * 1.6);
            return shown(mix(mix(c, vec3(1., .25, .2), flash * .6), vec3(1.6), white), fogged(at));
        }
        #endif

        """;

    public const string ModelPixel =
        Lighting
        + """
            in vec4 coat;
            out vec4 pixel;
            #ifdef EACHPIXEL
            in vec3 at; in vec3 facing; in float shine; in vec4 inSun; flat in vec4 mood; flat in vec3 rim;
            uniform sampler2D shadow;
            float free() {
                #ifdef SHADED
                vec3 s = inSun.xyz * .5 + .5;
                if (any(lessThan(s.xy, vec2(0))) || any(greaterThan(s.xy, vec2(1)))) return 1.;
                float lit = 0.; vec2 texel = 1. / vec2(textureSize(shadow, 0));
                for (int x = -1; x <= 1; x++) for (int y = -1; y <= 1; y++) lit += texture(shadow, s.xy + vec2(x, y) * texel * 1.2).r > s.z - .0012 ? 1. : 0.;
                return lit / 9.;
                #else
                return 1.;
                #endif
            }
            #endif
            #ifdef GROUND
            in vec2 spot; in vec4 mirror;
            uniform sampler2D painting;
            void main() {
                vec3 base = vec3(1); float wet = .45;
                #ifdef PAINTED
                // The texture's alpha is lower where the ground is wet.
                vec4 paint = texture(painting, spot);
                if (paint.a < .25) discard;
                base = paint.rgb / max(paint.a, .01); base *= base;
                wet = clamp(2. - paint.a * 2., 0., 1.);
                #endif
                #ifdef EACHPIXEL
                float lit = sunny(facing) * free();
                vec3 c = base * coat.rgb * falling(at, facing, coat.a, lit);
                if (wet > .02) { vec4 m = mirrored(at, lit); c = mix(c, m.rgb, wet * m.a); }
                pixel = vec4(shown(c, fogged(at)), 1);
                #else
                pixel = vec4(shown(mix(base * coat.rgb, mirror.rgb, wet * mirror.a), coat.a), 1);
                #endif
            }
            #elif defined(EACHPIXEL)
            void main() { pixel = vec4(figure(at, normalize(facing), coat.rgb, coat.a, shine, free(), rim, mood.x, mood.y), mood.z); }
            #else
            void main() { pixel = coat; }
            #endif
            """;

    public const string Flat = """
        layout(location = 0) in vec3 place; layout(location = 1) in vec2 part; layout(location = 2) in vec4 color;
        uniform mat4 view;
        out vec2 spot; out vec4 tint;
        void main() { spot = part; tint = color; gl_Position = view * vec4(place, 1); }
        """;

    public const string FlatPixel = """
        in vec2 spot; in vec4 tint;
        uniform sampler2D picture;
        out vec4 pixel;
        void main() { pixel = texture(picture, spot) * tint; }
        """;

    /// <summary>A triangle that covers the whole viewport.</summary>
    public const string FullScreen = """
        void main() { gl_Position = vec4(vec2((gl_VertexID << 1) & 2, gl_VertexID & 2) * 2. - 1., 0, 1); }
        """;

    public const string DarknessPixel = """
        uniform vec4 holes[9]; uniform int count; uniform float soft; uniform vec4 color;
        out vec4 pixel;
        void main() {
            float dark = 1.;
            for (int i = 0; i < count; i++) dark = min(dark, smoothstep(holes[i].z - soft, holes[i].z + soft * .2, length(gl_FragCoord.xy - holes[i].xy)));
            pixel = vec4(color.rgb, color.a * dark);
        }
        """;
}
