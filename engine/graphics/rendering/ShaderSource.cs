namespace Vornic.Engine;

/// <summary>The source code of all shaders, in GLSL.</summary>
static class ShaderSource
{
    /// <summary>
    /// Moves the vertices of a mesh with its bones and its transform. Without PER_PIXEL it also computes the light, for each vertex.
    /// Shadows need PER_PIXEL, because their edges fall between vertices.
    /// </summary>
    public const string ModelVertexShader =
        Lighting
        + """
            layout(location = 0) in vec3 position; layout(location = 1) in vec4 normal; layout(location = 2) in vec4 color; layout(location = 3) in vec4 boneIndices; layout(location = 4) in vec4 boneWeights;
            layout(location = 5) in vec4 row0; layout(location = 6) in vec4 row1; layout(location = 7) in vec4 row2; layout(location = 8) in vec4 tintFlashGlowAlpha; layout(location = 9) in vec4 rimFlashBoneRow;
            uniform mat4 viewProjection; uniform mat4 sunMatrix; uniform sampler2D bones;
            out vec4 vertexColor;
            #ifdef PER_PIXEL
            out vec3 worldPosition; out vec3 worldNormal; out float glow; out vec4 shadowPosition; flat out vec4 effects; flat out vec3 rimColor;
            #endif
            #ifdef GROUND
            out vec2 uv; out vec4 reflection;
            #endif
            vec3 rgb(float c) { return vec3(floor(c / 65536.), floor(mod(c, 65536.) / 256.), mod(c, 256.)) / 255.; }
            void main() {
                vec4 p = vec4(position, 1); vec3 n = normal.xyz;
                #ifdef SKINNED
                vec4 m0 = vec4(0), m1 = vec4(0), m2 = vec4(0);   // the bone matrices include the figure's transform
                #ifdef NO_GPU
                const int weightCount = 2; vec3 weights = boneWeights.xyz / (boneWeights.x + boneWeights.y);
                #else
                const int weightCount = 3; vec3 weights = boneWeights.xyz;
                #endif
                for (int k = 0; k < weightCount; k++) {
                    int i = (int(boneIndices[k]) & 127) * 3, row = int(rimFlashBoneRow.z);
                    m0 += texelFetch(bones, ivec2(i, row), 0) * weights[k];
                    m1 += texelFetch(bones, ivec2(i + 1, row), 0) * weights[k];
                    m2 += texelFetch(bones, ivec2(i + 2, row), 0) * weights[k];
                }
                #else
                vec4 m0 = row0, m1 = row1, m2 = row2;
                #endif
                vec3 world = vec3(dot(m0, p), dot(m1, p), dot(m2, p));
                gl_Position = viewProjection * vec4(world, 1);
                #ifndef DEPTH_ONLY
                n = normalize(vec3(dot(m0.xyz, n), dot(m1.xyz, n), dot(m2.xyz, n)));
                vec3 paint = rgb(tintFlashGlowAlpha.x) * color.rgb; paint *= paint;
                #ifdef GROUND
                uv = vec2(position.x, -position.y) + .5;
                #endif
                #ifdef PER_PIXEL
                worldPosition = world; worldNormal = n; vertexColor = vec4(paint, color.a); glow = normal.w * 4. + tintFlashGlowAlpha.z; effects = vec4(tintFlashGlowAlpha.y, rimFlashBoneRow.y, tintFlashGlowAlpha.w, rimFlashBoneRow.w); rimColor = rgb(rimFlashBoneRow.x); shadowPosition = sunMatrix * vec4(world + n * .035, 1);
                #elif defined(GROUND)
                vertexColor = vec4(paint * lightAt(world, n, color.a, sunlight(n)), fogAt(world)); reflection = reflectionAt(world, sunlight(n));
                #else
                vertexColor = vec4(litModel(world, n, paint, color.a, normal.w * 4. + tintFlashGlowAlpha.z, 1., rgb(rimFlashBoneRow.x), tintFlashGlowAlpha.y, rimFlashBoneRow.y), tintFlashGlowAlpha.w * alphaAt(world, rimFlashBoneRow.w));
                #endif
                #endif
            }
            """;

    /// <summary>For the shadow map, which needs only depths.</summary>
    public const string DepthPixelShader = """
        out vec4 pixel;
        void main() { pixel = vec4(1); }
        """;

    /// <summary>Cartoon-like lighting: a soft step between sun and shade, a cool sky, warm lamps, a bright rim, and fog.</summary>
    const string Lighting = """
        #if defined(TEXTURED) || defined(WATER)
        #define GROUND
        #endif
        uniform vec3 eye; uniform vec3 forward; uniform vec3 toSun; uniform vec3 sunColor; uniform vec3 skyColor; uniform vec4 fog; uniform vec4 fogColor; uniform int isOrthographic;
        #ifdef NO_GPU
        #define LIGHTS 12   // without a GPU a loop with a fixed length is much faster; unused lights are black
        #else
        #define LIGHTS lightCount
        #endif
        uniform vec4 lights[12]; uniform vec4 lightColors[12]; uniform int lightCount; uniform float time;
        float sunlight(vec3 n) { float face = dot(n, toSun); return smoothstep(-.05, .35, face) * .75 + max(face, 0.) * .25; }
        vec3 lightAt(vec3 worldPosition, vec3 n, float shade, float lit) {
            vec3 light = sunColor * lit * mix(1., shade, .55) + mix(skyColor * vec3(.58, .40, .38), skyColor * 1.15, .5 - n.z * .5) * mix(.25, 1., shade);
            for (int i = 0; i < LIGHTS; i++) {
                vec3 l = lights[i].xyz - worldPosition; float r2 = dot(l, l);
                light += lightColors[i].rgb * max(0., dot(n, l * inversesqrt(r2)) * .7 + .3) / (1. + r2 * lights[i].w);
            }
            return light;
        }
        vec3 toEye(vec3 worldPosition) { return isOrthographic == 1 ? -forward : normalize(eye - worldPosition); }
        float fogAt(vec3 worldPosition) { return isOrthographic == 1 ? 0. : smoothstep(fog.x, fog.y, length(eye - worldPosition)); }
        vec3 toneMapped(vec3 c, float fogAmount) { return mix(sqrt(c * (1. + c * .12) / (1. + c * .55) * 1.22), fogColor.rgb, fogAmount); }
        #ifdef GROUND
        // The reflection of sky, sun and lamps on wet ground and water. Its alpha is its strength, which grows toward the horizon.
        vec4 reflectionAt(vec3 worldPosition, float lit) {
            vec2 p = worldPosition.xy; float t = time;
            #ifdef WATER
            float least = .45;
            vec3 n = normalize(vec3(.10 * cos(p.x * 1.3 + p.y * .5 + t * 1.1) + .07 * cos(p.y * 2.3 - p.x * 1.4 + t * 1.6), .12 * cos(p.y * 1.5 - p.x * .4 + t * .9) + .07 * cos(p.x * 2.1 + p.y * 1.9 - t * 1.3), -1.));
            #else
            float least = .7;
            vec3 n = normalize(vec3(.012 * sin(p.x * 7. + t * 2.), .012 * sin(p.y * 8. - t * 1.7), -1.));
            #endif
            vec3 e = toEye(worldPosition), r = reflect(-e, n), air = mix(fogColor.rgb * fogColor.rgb * 1.15, skyColor * 1.2, clamp(-r.z, 0., 1.));
            p = p * .5 + r.xy / max(-r.z, .25) * 5. + vec2(t * .25, 0);
            float cloud = sin(p.x * .9 + 1.4 * sin(p.y * .7)) * sin(p.y * 1.1 + 1.2 * sin(p.x * .6 + 2.)) * .5 + .5, edge = 1. - max(dot(n, e), 0.);
            vec3 c = mix(air * .55, air * 1.35 + sunColor * .16, smoothstep(.3, .7, cloud));
            for (int i = 0; i < LIGHTS; i++) c += lightColors[i].rgb * pow(max(dot(r, normalize(lights[i].xyz - worldPosition)), 0.), 60.) * .5;
            c += sunColor * pow(max(dot(r, toSun), 0.), 900.) * .6;
            return vec4(c * (.45 + .55 * max(lit, .4)), least + .3 * edge * edge);
        }
        #else
        // The alpha of a model that is open around the line from the eye to a point, as far as it is in front of it.
        uniform vec4 opening;
        float alphaAt(vec3 worldPosition, float openness) {
            if (openness <= 0.) return 1.;
            vec3 way = worldPosition - eye, aim = opening.xyz - eye; float far = length(aim), along = dot(way, aim) / far;
            return 1. - openness * .5 * (1. - smoothstep(opening.w * .3, opening.w, length(way - aim / far * along))) * smoothstep(-.2, .6, far - along);
        }
        vec3 litModel(vec3 worldPosition, vec3 n, vec3 base, float shade, float glow, float unshadowed, vec3 rimColor, float flash, float white) {
            vec3 c = base * (lightAt(worldPosition, n, shade, sunlight(n) * unshadowed) + glow);
            float edge = 1. - max(dot(n, toEye(worldPosition)), 0.);
            c += edge * edge * (edge * smoothstep(-.2, .6, -n.z) * skyColor * .55 * shade + rimColor * 1.6);
            return toneMapped(mix(mix(c, vec3(1., .25, .2), flash * .6), vec3(1.6), white), fogAt(worldPosition));
        }
        #endif

        """;

    /// <summary>Colours the pixels of models, floors and water.</summary>
    public const string ModelPixelShader =
        Lighting
        + """
            in vec4 vertexColor;
            out vec4 pixel;
            #ifdef PER_PIXEL
            in vec3 worldPosition; in vec3 worldNormal; in float glow; in vec4 shadowPosition; flat in vec4 effects; flat in vec3 rimColor;
            uniform sampler2D shadowMap;
            float unshadowed() {
                #ifdef SHADOWS
                vec3 s = shadowPosition.xyz * .5 + .5;
                if (any(lessThan(s.xy, vec2(0))) || any(greaterThan(s.xy, vec2(1)))) return 1.;
                float lit = 0.; vec2 texel = 1. / vec2(textureSize(shadowMap, 0));
                for (int x = -1; x <= 1; x++) for (int y = -1; y <= 1; y++) lit += texture(shadowMap, s.xy + vec2(x, y) * texel * 1.2).r > s.z - .0012 ? 1. : 0.;
                return lit / 9.;
                #else
                return 1.;
                #endif
            }
            #endif
            #ifdef GROUND
            in vec2 uv; in vec4 reflection;
            uniform sampler2D floorTexture;
            void main() {
                vec3 base = vec3(1); float wet = .45;
                #ifdef TEXTURED
                // The texture's alpha is lower where the ground is wet.
                vec4 paint = texture(floorTexture, uv);
                if (paint.a < .25) discard;
                base = paint.rgb / max(paint.a, .01); base *= base;
                wet = clamp(2. - paint.a * 2., 0., 1.);
                #endif
                #ifdef PER_PIXEL
                float lit = sunlight(worldNormal) * unshadowed();
                vec3 c = base * vertexColor.rgb * lightAt(worldPosition, worldNormal, vertexColor.a, lit);
                if (wet > .02) { vec4 m = reflectionAt(worldPosition, lit); c = mix(c, m.rgb, wet * m.a); }
                pixel = vec4(toneMapped(c, fogAt(worldPosition)), 1);
                #else
                pixel = vec4(toneMapped(mix(base * vertexColor.rgb, reflection.rgb, wet * reflection.a), vertexColor.a), 1);
                #endif
            }
            #elif defined(PER_PIXEL)
            void main() { pixel = vec4(litModel(worldPosition, normalize(worldNormal), vertexColor.rgb, vertexColor.a, glow, unshadowed(), rimColor, effects.x, effects.y), effects.z * alphaAt(worldPosition, effects.w)); }
            #else
            void main() { pixel = vertexColor; }
            #endif
            """;

    public const string QuadVertexShader = """
        layout(location = 0) in vec3 position; layout(location = 1) in vec2 textureUv; layout(location = 2) in vec4 color;
        uniform mat4 viewProjection;
        out vec2 uv; out vec4 tint;
        void main() { uv = textureUv; tint = color; gl_Position = viewProjection * vec4(position, 1); }
        """;

    public const string QuadPixelShader = """
        in vec2 uv; in vec4 tint;
        uniform sampler2D image;
        out vec4 pixel;
        void main() { pixel = texture(image, uv) * tint; }
        """;

    /// <summary>The vertex shader of a triangle that covers the whole viewport.</summary>
    public const string FullScreenVertexShader = """
        void main() { gl_Position = vec4(vec2((gl_VertexID << 1) & 2, gl_VertexID & 2) * 2. - 1., 0, 1); }
        """;

    public const string DarknessPixelShader = """
        uniform vec4 holes[9]; uniform int count; uniform float softness; uniform vec4 color;
        out vec4 pixel;
        void main() {
            float dark = 1.;
            for (int i = 0; i < count; i++) dark = min(dark, smoothstep(holes[i].z - softness, holes[i].z + softness * .2, length(gl_FragCoord.xy - holes[i].xy)));
            pixel = vec4(color.rgb, color.a * dark);
        }
        """;
}
