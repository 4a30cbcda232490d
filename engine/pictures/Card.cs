/*
 * Loads GLSL programs, feeds them their inputs, and holds the shader sources as text. A
 * CardProgram is compiled when constructed, then made current with Use, and only after that given
 * values through Set, because a uniform goes to whichever program is current. Textures are bound
 * to numbered slots apart from the program, which learns the slot through an integer uniform. Of
 * the sources, Model passes Light the values it reads, as Flat does for FlatPixel, while Nothing
 * and Dark read nothing from the vertex stage. The out and in names and types of a pair must stay
 * the same.
 */
using Raylib_cs;

namespace Vornic.Engine;

/// <summary>A program on the graphics card with its inputs by name.</summary>
sealed unsafe class CardProgram(string vertexCode, string pixelCode)
{
    /// <summary>
    /// Compiles and links while the object is being constructed, so raylib's window and its
    /// graphics context must exist by then.
    /// </summary>
    readonly Shader shader = Raylib.LoadShaderFromMemory(vertexCode, pixelCode);
    /// <summary>
    /// Locations are fixed once a program is linked and differ between programs, so each instance
    /// keeps its own and no entry goes stale.
    /// </summary>
    readonly Dictionary<string, int> places = [];

    /// <summary>
    /// Asks the driver on the first use of a name and the dictionary afterwards. A name that the
    /// program lacks, or whose uniform the driver dropped as unused, yields -1, and OpenGL ignores
    /// writes there. A misspelled name therefore has no effect and raises no error.
    /// </summary>
    int At(string name)
    {
        // After a miss, place is 0, which can be a real location, so it must be overwritten. The
        // -1 of an absent uniform is stored as well, which keeps that lookup from being repeated
        // too.
        if (!places.TryGetValue(name, out int place)) places[name] = place = Raylib.GetShaderLocation(shader, name);
        return place;
    }

    /// <summary>
    /// Stays in force until another program is enabled, so Set must not be called with a different
    /// one current: the locations would then be applied to the wrong program.
    /// </summary>
    public void Use() => Rlgl.EnableShader(shader.Id);
    /// <summary>
    /// Serves samplers too, whose value is the slot number given to Picture: after Picture(1,
    /// texture), setting "shadow" to 1 makes the shader read that texture.
    /// </summary>
    public void Set(string name, int value) => Rlgl.SetUniform(At(name), &value, (int)ShaderUniformDataType.Int, 1);
    public void Set(string name, float value) => Rlgl.SetUniform(At(name), &value, (int)ShaderUniformDataType.Float, 1);
    public void Set(string name, Vector3 value) => Rlgl.SetUniform(At(name), &value, (int)ShaderUniformDataType.Vec3, 1);
    public void Set(string name, Vector4 value) => Rlgl.SetUniform(At(name), &value, (int)ShaderUniformDataType.Vec4, 1);
    /// <summary>
    /// An empty span writes nothing, so the array keeps its earlier contents; so do elements past
    /// the end of a shorter span. With three lamps only lamps[0] to lamps[2] change, and lampCount
    /// must be 3 to keep the loop off the rest.
    /// </summary>
    public void Set(string name, ReadOnlySpan<Vector4> values) { if (values.Length > 0) fixed (Vector4* p = values) Rlgl.SetUniform(At(name), p, (int)ShaderUniformDataType.Vec4, values.Length); }
    /// <summary>
    /// System.Numerics keeps translation in the fourth row, for row vectors, while the shaders
    /// compute view * vec4 with column vectors. Without the transpose, translation would end up in
    /// w instead of moving the point.
    /// </summary>
    public void Set(string name, Matrix4x4 value) => Rlgl.SetUniformMatrix(At(name), Matrix4x4.Transpose(value));

    /// <summary>
    /// The slot has to be activated first, since enabling a texture binds it to the active one.
    /// Bindings belong to the context, not to a program, hence static. The slot stays active
    /// afterwards.
    /// </summary>
    public static void Picture(int slot, uint texture) { Rlgl.ActiveTextureSlot(slot); Rlgl.EnableTexture(texture); }
}

/// <summary>
/// Some inputs are packed. In Model, look.x holds a tint as red * 65536 + green * 256 + blue, so
/// 16711680 is pure red. A bone above 127 is a leg: 130 means leg bone 2, at texels 6 to 8 of its
/// row. For legs, poses.y carries the row in its whole part and a turn in its fraction, so 5.25 is
/// row 5 turned by a quarter. Model raises colors to the power 2.2 and Light undoes this at its
/// end, so light is added up in linear values. The lamp loops index by lampCount, which must not
/// exceed 12.
/// </summary>
static class CardCode
{
    /// <summary>Bends the mesh by the rows of its pose and puts it in its place.</summary>
    public const string Model = """
        #version 330
        layout(location = 0) in vec3 place; layout(location = 1) in vec4 normal; layout(location = 2) in vec4 color; layout(location = 3) in vec4 bone; layout(location = 4) in vec4 weight;
        layout(location = 5) in vec4 row0; layout(location = 6) in vec4 row1; layout(location = 7) in vec4 row2;
        layout(location = 8) in vec4 poses; layout(location = 9) in vec4 look; layout(location = 10) in vec4 lift; layout(location = 11) in vec4 edge;
        uniform mat4 view; uniform mat4 fromSun; uniform sampler2D bones; uniform int bends;
        out vec3 at; out vec3 facing; out vec4 coat; out float shine; out vec4 inSun; out vec2 spot; flat out vec4 mood; flat out vec4 rim;
        void main() {
            vec4 p = vec4(place, 1); vec3 n = normal.xyz;
            if (bends == 1) {
                vec4 m0 = vec4(0), m1 = vec4(0), m2 = vec4(0);
                float turn = fract(poses.y) * 6.2831853, c = cos(turn), s = sin(turn);
                for (int k = 0; k < 3; k++) {
                    float w = weight[k]; if (w == 0.) continue;
                    int b = int(bone[k]); bool leg = b > 127; int i = (b & 127) * 3, row = int(leg ? poses.y : poses.x);
                    vec4 a0 = texelFetch(bones, ivec2(i, row), 0), a1 = texelFetch(bones, ivec2(i + 1, row), 0), a2 = texelFetch(bones, ivec2(i + 2, row), 0);
                    if (!leg) { a0.w += lift.x; a1.w += lift.y; a2.w += lift.z; }
                    if (look.w > 0.) {
                        int old = int(leg ? poses.w : poses.z);
                        a0 = mix(a0, texelFetch(bones, ivec2(i, old), 0), look.w); a1 = mix(a1, texelFetch(bones, ivec2(i + 1, old), 0), look.w); a2 = mix(a2, texelFetch(bones, ivec2(i + 2, old), 0), look.w);
                    }
                    if (leg) { vec4 x = a0 * c - a2 * s; a2 = a0 * s + a2 * c; a0 = x; }
                    m0 += a0 * w; m1 += a1 * w; m2 += a2 * w;
                }
                p = vec4(dot(m0, p), dot(m1, p), dot(m2, p), 1); n = vec3(dot(m0.xyz, n), dot(m1.xyz, n), dot(m2.xyz, n));
            }
            at = vec3(dot(row0, p), dot(row1, p), dot(row2, p));
            facing = vec3(dot(row0.xyz, n), dot(row1.xyz, n), dot(row2.xyz, n));
            float t = look.x; vec3 tint = vec3(floor(t / 65536.), floor(mod(t, 65536.) / 256.), mod(t, 256.)) / 255.;
            coat = vec4(pow(color.rgb, vec3(2.2)) * pow(tint, vec3(2.2)), color.a); shine = normal.w * 4.;
            spot = vec2(place.x, -place.y) + .5; mood = vec4(look.y, look.z, lift.w, bends == 1 ? 0. : lift.x); rim = edge;
            inSun = fromSun * vec4(at + normalize(facing) * .035, 1); gl_Position = view * vec4(at, 1);
        }
        """;

    /// <summary>
    /// Reads no inputs, so it links with any of the vertex sources here. Depth comes from
    /// gl_Position and doesn't depend on this color.
    /// </summary>
    public const string Nothing = """
        #version 330
        out vec4 pixel;
        void main() { pixel = vec4(1); }
        """;

    /// <summary>Light as in a drawing: a soft step between sun and shade, cool sky, warm lamps, a bright rim, and fog.</summary>
    public const string Light = """
        #version 330
        in vec3 at; in vec3 facing; in vec4 coat; in float shine; in vec4 inSun; in vec2 spot; flat in vec4 mood; flat in vec4 rim;
        uniform sampler2D shadow; uniform sampler2D painting; uniform int painted; uniform int shaded; uniform int flatView;
        uniform vec3 eye; uniform vec3 ahead; uniform vec3 sun; uniform vec3 sunColor; uniform vec3 sky; uniform vec4 fog; uniform vec4 fogColor;
        uniform vec4 lamps[12]; uniform vec4 lampColors[12]; uniform int lampCount; uniform float time; uniform vec4 subject;
        out vec4 pixel;
        // What wet ground and water mirror: slow clouds, brighter toward the horizon, and lamps.
        vec3 mirrored(vec3 r) {
            vec2 p = at.xy * .5 + r.xy / max(-r.z, .25) * 5. + vec2(time * .25, 0);
            float cloud = sin(p.x * .9 + 1.4 * sin(p.y * .7)) * sin(p.y * 1.1 + 1.2 * sin(p.x * .6 + 2.)) * .5 + .5;
            vec3 air = mix(pow(fogColor.rgb, vec3(2.2)) * 1.15, sky * 1.2, clamp(-r.z, 0., 1.));
            vec3 c = mix(air * .55, air * 1.35 + sunColor * .16, smoothstep(.3, .7, cloud));
            for (int i = 0; i < lampCount; i++) c += lampColors[i].rgb * pow(max(dot(r, normalize(lamps[i].xyz - at)), 0.), 60.) * 1.5;
            return c + sunColor * pow(max(dot(r, sun), 0.), 200.) * 3.;
        }
        float sunlit() {
            if (shaded == 0) return 1.;
            vec3 s = inSun.xyz * .5 + .5;
            if (any(lessThan(s.xy, vec2(0))) || any(greaterThan(s.xy, vec2(1)))) return 1.;
            float lit = 0.; vec2 texel = 1. / vec2(textureSize(shadow, 0));
            for (int x = -1; x <= 1; x++) for (int y = -1; y <= 1; y++) lit += texture(shadow, s.xy + vec2(x, y) * texel * 1.2).r > s.z - .0012 ? 1. : 0.;
            return lit / 9.;
        }
        void main() {
            if (mood.w > .5 && subject.z > 0. && length(eye - at) < subject.w - .4) {
                vec2 d = (gl_FragCoord.xy - subject.xy) / (subject.z * vec2(.75, 1.05));
                ivec2 q = ivec2(gl_FragCoord.xy) & 1;
                if (dot(d, d) < .75 + .125 * float(q.x * 2 + (q.x ^ q.y))) discard;
            }
            vec3 n = normalize(facing), toEye = flatView == 1 ? -ahead : normalize(eye - at);
            vec3 base = coat.rgb;
            float wet = 0.;   // a painting is less solid where it is wet
            if (painted == 1) {
                vec4 paint = texture(painting, spot);
                if (paint.a < .25) discard;
                base *= pow(paint.rgb / max(paint.a, .01), vec3(2.2));
                wet = clamp(2. - paint.a * 2., 0., 1.);
            }
            if (painted == 2) {
                vec2 p = at.xy; float t = time;
                n = normalize(vec3(.10 * cos(p.x * 1.3 + p.y * .5 + t * 1.1) + .07 * cos(p.y * 2.3 - p.x * 1.4 + t * 1.6), .12 * cos(p.y * 1.5 - p.x * .4 + t * .9) + .07 * cos(p.x * 2.1 + p.y * 1.9 - t * 1.3), -1.));
                wet = .45;
            }
            float shade = coat.a, face = dot(n, sun), up = -n.z;
            float lit = (smoothstep(-.05, .35, face) * .75 + max(face, 0.) * .25) * sunlit();
            vec3 light = sunColor * lit * mix(1., shade, .55) + mix(sky * vec3(.58, .40, .38), sky * 1.15, up * .5 + .5) * mix(.25, 1., shade);
            for (int i = 0; i < lampCount; i++) {
                vec3 l = lamps[i].xyz - at; float r2 = dot(l, l);
                light += lampColors[i].rgb * max(0., dot(n, l * inversesqrt(r2)) * .7 + .3) / (1. + r2 * lamps[i].w);
            }
            vec3 c = base * light + base * (shine + mood.y);
            if (painted == 0) {
                float edge = pow(1. - max(dot(n, toEye), 0.), 3.);
                c += edge * smoothstep(-.2, .6, up) * sky * .55 * shade;
                c += pow(1. - max(dot(n, toEye), 0.), 2.) * rim.rgb * 1.6;
            }
            if (wet > .02) {
                vec3 r = reflect(-toEye, painted == 2 ? n : normalize(vec3(.012 * sin(at.x * 7. + time * 2.), .012 * sin(at.y * 8. - time * 1.7), -1.)));
                c = mix(c, mirrored(r) * (.45 + .55 * max(lit, .4)), wet * (painted == 2 ? .45 : .7) + wet * .3 * pow(1. - max(dot(n, toEye), 0.), 2.));
            }
            c = mix(c, vec3(1., .25, .2), mood.x * .6);
            c = mix(c, vec3(1.6), rim.a);
            c = c * (1. + c * .12) / (1. + c * .55) * 1.22;
            c = mix(pow(c, vec3(1. / 2.2)), fogColor.rgb, smoothstep(fog.x, fog.y, flatView == 1 ? 0. : length(eye - at)));
            pixel = vec4(c, mood.z);
        }
        """;

    /// <summary>
    /// There is no model matrix: vertices must already be in the space that view starts from.
    /// </summary>
    public const string Flat = """
        #version 330
        layout(location = 0) in vec3 place; layout(location = 1) in vec2 part; layout(location = 2) in vec4 color;
        uniform mat4 view;
        out vec2 spot; out vec4 tint;
        void main() { spot = part; tint = color; gl_Position = view * vec4(place, 1); }
        """;

    /// <summary>
    /// Multiplies all four channels, so a white tint leaves the picture as it is, and two alphas of
    /// .5 give .25. Nothing is discarded, so clear pixels vanish only through blending.
    /// </summary>
    public const string FlatPixel = """
        #version 330
        in vec2 spot; in vec4 tint;
        uniform sampler2D picture;
        out vec4 pixel;
        void main() { pixel = texture(picture, spot) * tint; }
        """;

    /// <summary>One triangle over the whole view.</summary>
    public const string Everywhere = """
        #version 330
        void main() { gl_Position = vec4(vec2((gl_VertexID << 1) & 2, gl_VertexID & 2) * 2. - 1., 0, 1); }
        """;

    /// <summary>
    /// Each hole is a center in window pixels, counted from the bottom left, with its radius in z.
    /// With radius 100 and soft 50, it is clear up to 50 pixels, half dark at 80 and fully dark
    /// from 110. Taking the minimum lets the clearest hole win where several overlap, and a count
    /// of 0 darkens everything. soft must be above zero, as smoothstep is undefined for equal
    /// edges, and count at most 9. Everywhere needs no vertex data for this: ids 0, 1 and 2 give
    /// (-1, -1), (3, -1) and (-1, 3), which encloses the view.
    /// </summary>
    public const string Dark = """
        #version 330
        uniform vec4 holes[9]; uniform int count; uniform float soft; uniform vec4 color;
        out vec4 pixel;
        void main() {
            float dark = 1.;
            for (int i = 0; i < count; i++) dark = min(dark, smoothstep(holes[i].z - soft, holes[i].z + soft * .2, length(gl_FragCoord.xy - holes[i].xy)));
            pixel = vec4(color.rgb, color.a * dark);
        }
        """;
}
