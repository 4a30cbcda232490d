/*
 * Draws the UI as textured quads through Rlgl, with one shared instance whose fields hold the
 * state of the walk. DrawCanvases brings canvases and layouts up to date, then goes through the
 * node tree of each matching canvas, narrowing the transform, alpha, brightness and clip rectangle
 * on the way down and restoring them on the way up. A graphic is handed the renderer, and
 * DrawImage and DrawText read that state, fetch a region from the Atlas and end in AddVertex.
 * Vertices may only be added between BeginDrawing and EndDrawing, after SetTexture. Labels wait in
 * a static list until DrawOverScene draws them beneath the front canvases.
 */
using Raylib_cs;

namespace Vornic.Engine;

/// <summary>
/// Draws all canvases: <see cref="DrawBehindScene"/> those behind the scene, <see cref="DrawOverScene"/> those in front of it.
/// </summary>
sealed class UIRenderer
{
    /// <summary>
    /// Colours are written as 0xRRGGBB without alpha; GetVertexColor takes the alpha from
    /// elsewhere.
    /// </summary>
    const uint OutlineColor = 0x191d29;
    static readonly UIRenderer instance = new();
    static readonly List<(string Text, string FontLanguage, Vector2 At, float Height, uint Color, float Alpha)> labels = [];

    /// <summary>
    /// Labels that were queued but not yet drawn would otherwise stay in this static list after the
    /// host has ended. Static fields are initialized before this constructor's body runs, so the
    /// list already exists here.
    /// </summary>
    static UIRenderer() => Host.Ended += labels.Clear;

    // Transforms to pixels: from the space that all canvases share, and from the current widget's local space.
    Matrix3x2 canvasToPixels,
        nodeToPixels;
    /// <summary>
    /// The product of the group alphas from the canvas down to the current node. GetVertexColor
    /// multiplies it with the widget's own alpha.
    /// </summary>
    float alpha,
        brightness = 1,
        pixelsPerUnit, // of the current widget, with its own scale
        unscaledPixelsPerUnit; // the pixels per unit of a widget that isn't scaled
    /// <summary>
    /// As y grows upwards in pixels, the bottom is the smaller of the two y values.
    /// </summary>
    Vector4 clipRectangle; // left, bottom, right, top in pixels
    /// <summary>
    /// Set only while a graphic draws itself, then put back to one, so that it doesn't tint
    /// whatever is drawn next.
    /// </summary>
    Vector4 colorMultiplier = Vector4.One;
    /// <summary>
    /// Zero means that no Rlgl.Begin is open, which tells SetTexture and EndDrawing whether an End
    /// is due.
    /// </summary>
    uint currentTexture;

    public static void DrawBehindScene() => instance.DrawCanvases(behind: true);

    public static void DrawOverScene()
    {
        DrawLabels();
        instance.DrawCanvases(behind: false);
    }

    /// <summary>Adds a text that is drawn over the scene and under the UI, in this frame only. The position is the text's centre in pixels.</summary>
    public static void AddLabel(string text, string fontLanguage, Vector2 at, float height, uint color, float alpha) =>
        labels.Add((text, fontLanguage, at, height, color, alpha));

    static void DrawLabels()
    {
        if (labels.Count == 0)
            return;
        BeginDrawing();
        foreach (var label in labels)
            instance.DrawLabel(label.Text, label.FontLanguage, label.At, label.Height, label.Color, label.Alpha);
        labels.Clear();
        instance.EndDrawing();
    }

    void DrawCanvases(bool behind)
    {
        // Layouts are applied before any node is drawn, because the drawing reads the widgets'
        // corners directly.
        var canvases = Canvas.UpdateAndGetInDrawingOrder();
        Layout.ApplyInvalidLayouts();
        // Drawing begins with the first canvas that matches, so a pass without one neither flushes
        // the batch nor changes any render state.
        bool open = false;
        for (int i = 0; i < canvases.Count; i++)
        {
            var canvas = canvases[i];
            // The comparison with zero is evaluated first: order -1 belongs to the pass behind the
            // scene, orders 0 and above to the one over it.
            if (!canvas.IsEnabledInScene || !canvas.IsDrawnSeparately || canvas.Order < 0 != behind)
                continue;
            if (!open)
            {
                BeginDrawing();
                open = true;
            }
            var frame = canvas.RootCanvas.PixelRectangle;
            var to = canvas.RootCanvas.GetPixelTransform();
            // Z is a uniform scale, X and Y are the offset: with a scale of 2 and an offset of
            // (10, 0), the point (5, 5) lands on pixel (20, 10).
            canvasToPixels = new(to.Z, 0, 0, to.Z, to.X, to.Y);
            clipRectangle = new(frame.X, frame.Y, frame.X + frame.Z, frame.Y + frame.W);
            alpha = brightness = 1;
            // The lower limit keeps GetRasterScale from dividing by zero when the canvas is scaled
            // to nothing.
            unscaledPixelsPerUnit = MathF.Max(.0001f, to.Z * canvas.RootCanvas.UnitScale);
            // The walk starts at the canvas's own node, so the alpha of the groups above a nested
            // canvas has to be gathered here: two parents with .5 each give .25. Clipping starts
            // again from the root canvas's frame and brightness from 1.
            if (!canvas.IsRoot)
                for (var n = canvas.Node.Parent; n != null; n = n.Parent)
                    alpha *= n.Area?.Group?.Alpha ?? 1;
            DrawNodeAndChildren(canvas.Node);
            if (SceneRenderer.HasCanvasRenderers(canvas))
            {
                // The quads so far must be flushed before the canvas renderers draw, or they would
                // come out in the wrong order. Drawing is then begun again, since the next canvas
                // and the final EndDrawing rely on it being open.
                EndDrawing();
                SceneRenderer.DrawCanvasRenderers(canvas);
                BeginDrawing();
            }
        }
        if (open)
            EndDrawing();
    }

    void DrawNodeAndChildren(Node at)
    {
        // Kept in locals, so that each level of the recursion restores what its siblings need.
        var (canvasWas, alphaWas, shadeWas, clipWas) = (canvasToPixels, alpha, brightness, clipRectangle);
        if (at.Area is { } area)
        {
            // A group that waits for an image counts as fully transparent until that image is
            // ready, so its contents appear together instead of piece by piece.
            if (area.Group is { } group)
                alpha *= group.AwaitedImage is { } image && !IsReady(image) ? 0 : group.Alpha;
            // So little alpha would be rounded down to 0 of 255 in the vertex colour, so the whole
            // branch is skipped. Only alpha has changed up to this point, so only alpha is
            // restored.
            if (alpha <= .002f)
            {
                alpha = alphaWas;
                return;
            }
            if (area.Button is { } button)
            {
                // The shade is inherited by the children and adds up: inside two nested buttons
                // that can't be clicked, brightness is .62 * .62, about .38.
                if (!button.IsClickable)
                    brightness *= .62f;
                // With row vectors the left matrix applies first, so the press happens in canvas
                // space, before the conversion to pixels. It comes before the clipping, so that
                // the clip rectangle moves along with the button, and it carries the children too.
                if (button.PressDepth != 0)
                    canvasToPixels = GetPressedTransform(at, area, button.PressDepth) * canvasToPixels;
            }
            // Done before the graphic is drawn, so the widget's own graphic is clipped as well as
            // its children.
            if (area.ClipsChildren)
                ClipToWidget(at, area);
            if (area.Graphic is { IsEnabledInScene: true } graphic && graphic.Alpha > 0)
            {
                // Must come right before the drawing, as IsReady may have left the transform of
                // another node behind.
                SetCurrentNode(at);
                colorMultiplier = graphic.ColorMultiplier;
                graphic.Draw(this);
                colorMultiplier = Vector4.One;
            }
        }
        // Children come after the graphic, so they cover it. A child whose canvas has its own
        // order is left out here, along with everything below it.
        foreach (var child in at.LiveChildren)
            if (child.Active && child.Area?.Canvas is not { HasOwnOrder: true })
                DrawNodeAndChildren(child);
        (canvasToPixels, alpha, brightness, clipRectangle) = (canvasWas, alphaWas, shadeWas, clipWas);
    }

    // The transform of a pressed button: a little smaller and lower.
    static Matrix3x2 GetPressedTransform(Node at, WidgetArea area, float pressDepth)
    {
        // Scales around the widget's centre, so that it shrinks evenly to all sides. At a depth of
        // 1, a button 200 units wide is drawn 189 wide and 4 of its own units lower.
        var middle = at.ToWorld(new((area.LowerLeft + area.UpperRight) / 2, 0));
        float unit = at.WorldScale.Y;
        return Matrix3x2.CreateScale(1 - .055f * pressDepth, new Vector2(middle.X, middle.Y)) * Matrix3x2.CreateTranslation(0, -4 * unit * pressDepth);
    }

    void SetCurrentNode(Node at)
    {
        var m = at.Matrix;
        // Takes the two-dimensional part of the node's matrix and drops z. The order is local
        // space, canvas space, pixels.
        nodeToPixels = new Matrix3x2(m.M11, m.M12, m.M21, m.M22, m.M41, m.M42) * canvasToPixels;
        // The length that a vertical unit has in pixels. Unlike M22 alone, it doesn't change with
        // rotation: at scale 2 turned by 90 degrees, M22 is 0 but the length is still 2.
        pixelsPerUnit = MathF.Sqrt(nodeToPixels.M21 * nodeToPixels.M21 + nodeToPixels.M22 * nodeToPixels.M22);
    }

    void ClipToWidget(Node at, WidgetArea area)
    {
        SetCurrentNode(at);
        Vector2 a = Vector2.Transform(area.LowerLeft, nodeToPixels),
            b = Vector2.Transform(area.UpperRight, nodeToPixels);
        // Intersects with the inherited rectangle, so a child can only narrow it: 0 to 100 and 50
        // to 150 leave 50 to 100. Min and Max sort the corners, which a mirrored widget swaps.
        clipRectangle = new(
            MathF.Max(clipRectangle.X, MathF.Min(a.X, b.X)),
            MathF.Max(clipRectangle.Y, MathF.Min(a.Y, b.Y)),
            MathF.Min(clipRectangle.Z, MathF.Max(a.X, b.X)),
            MathF.Min(clipRectangle.W, MathF.Max(a.Y, b.Y))
        );
    }

    // ---- images ----

    // Whether the image can be shown. It is drawn invisibly to find out, since only drawing notes it as pending while it is still being made.
    bool IsReady(Image image)
    {
        (float alphaWas, alpha) = (alpha, 0);
        // This changes the current node and doesn't restore it; whoever draws afterwards must set
        // its own.
        SetCurrentNode(image.Node);
        image.Draw(this);
        alpha = alphaWas;
        // An image without a sprite counts as ready, or its group would stay hidden while waiting
        // for nothing.
        return image.Sprite == null || !PendingAssets.Contains(image.Sprite.Name);
    }

    /// <summary>
    /// Expects SetCurrentNode to have been called for the image's node, since position and raster
    /// scale come from there.
    /// </summary>
    public void DrawImage(Image image, Sprite sprite)
    {
        Vector2 low = image.Area.LowerLeft,
            high = image.Area.UpperRight,
            size = high - low;
        if (size.X <= 0 || size.Y <= 0)
            return;
        if (image.KeepsAspectRatio)
        {
            // The smaller ratio makes the sprite fit both ways: a 50 by 50 sprite in an area of
            // 200 by 100 gets a factor of 2 and is drawn 100 by 100 in the middle.
            float by = MathF.Min(size.X / sprite.Width, size.Y / sprite.Height);
            var middle = (low + high) / 2;
            size = new(sprite.Width * by, sprite.Height * by);
            (low, high) = (middle - size / 2, middle + size / 2);
        }
        float part = image.FillDirection == FillDirection.None ? 1 : Math.Clamp(image.FillAmount, 0, 1);
        if (part <= 0)
            return;
        var corner = Vector2.Transform(low, nodeToPixels);
        // Checked before the atlas is asked, so that widgets outside the view don't request
        // regions. Two corners bound the image only if it is upright.
        if (IsCurrentNodeUpright && IsOutsideClip(corner, Vector2.Transform(high, nodeToPixels)))
            return;
        uint color = GetVertexColor(image.Color, image.Alpha);
        if (sprite.EndCapWidth > 0)
            DrawStretched(image.FillDirection, part, sprite, low, high, color);
        else
        {
            // Asks for the full size even if only a part is filled, so that a changing fill amount
            // keeps using the same region.
            var region = Atlas.GetRegion(sprite, size, GetRasterScale(pixelsPerUnit));
            if (image.FillDirection == FillDirection.Clockwise && part < 1)
                DrawRadialFill(region, low, high, part, color);
            else
                DrawCropped(region, image.FillDirection, part, low, high, color);
        }
    }

    void DrawCropped(AtlasRegion s, FillDirection fill, float part, Vector2 low, Vector2 high, uint color)
    {
        // Fractions of the image, with t and b counted from the top. The same ones cut both
        // rectangle and texture, so the picture is cropped, not squeezed: .25 from the bottom
        // gives t = .75 and b = 1.
        var (l, r, t, b) = (0f, 1f, 0f, 1f);
        if (fill == FillDirection.FromLeft)
            r = part;
        else if (fill == FillDirection.FromRight)
            l = 1 - part;
        else if (fill == FillDirection.FromBottom)
            t = 1 - part;
        else if (fill == FillDirection.FromTop)
            b = part;
        var size = high - low;
        AddQuad(s, low.X + size.X * l, high.Y - size.Y * b, low.X + size.X * r, high.Y - size.Y * t, l, t, r, b, color);
    }

    // Draws a sprite with only its middle stretched, so that its end caps keep their shape. A progress bar has round ends, however little of it is filled.
    void DrawStretched(FillDirection fill, float part, Sprite sprite, Vector2 low, Vector2 high, uint color)
    {
        float full = high.X - low.X,
            width = full;
        // Only the edge opposite the starting side moves, while the full width is kept for the
        // atlas request below.
        if (fill is FillDirection.FromLeft or FillDirection.FromRight)
            width *= part;
        if (fill == FillDirection.FromLeft)
            high.X = low.X + width;
        if (fill == FillDirection.FromRight)
            low.X = high.X - width;
        // Only the requested region gets the rounded height: 165 pixels become 168. The quads
        // still use the true height, taken from low and high.
        float height = high.Y - low.Y,
            scale = GetRasterScale(pixelsPerUnit);
        // Large heights are rounded up to steps, so that a growing widget doesn't fill the atlas with a copy for each size.
        if (height * scale > 160)
            height = MathF.Ceiling(height * scale / 8) * 8 / scale;
        var region = Atlas.GetRegion(sprite, new(full, height), scale);
        if (region.Texture == 0)
            return;
        // The region is taken to be two end caps plus 4 units wide, or the full width if that is
        // less. Caps of 10 in a bar of 100 give painted = 24, end = 10 and u = .42. Filled to a
        // width of 12, end drops to 6 and u to .25, so each cap shows just its outer part.
        float painted = MathF.Min(full, sprite.EndCapWidth * 2 + 4),
            end = MathF.Min(MathF.Min(sprite.EndCapWidth, painted / 2), width / 2),
            u = end / painted;
        var (top, bottom) =
            fill == FillDirection.FromBottom ? (1 - part, 1f)
            : fill == FillDirection.FromTop ? (0f, part)
            : (0f, 1f);
        float y1 = high.Y - (high.Y - low.Y) * top,
            y0 = high.Y - (high.Y - low.Y) * bottom;
        AddQuad(region, low.X, y0, low.X + end, y1, 0, top, u, bottom, color);
        // The middle samples a single column of the texture, which can be stretched to any width.
        // It is left out when the two caps already meet.
        if (width > end * 2)
            AddQuad(region, low.X + end, y0, high.X - end, y1, .5f, top, .5f, bottom, color);
        AddQuad(region, high.X - end, y0, high.X, y1, 1 - u, top, 1, bottom, color);
    }

    // Fills clockwise from the top, with up to eight triangles around the centre. The last one may be narrower.
    void DrawRadialFill(AtlasRegion region, Vector2 low, Vector2 high, float part, uint color)
    {
        if (region.Texture == 0)
            return;
        SetTexture(region.Texture);
        // A part of .3 gives 2.4 eighths, so three triangles: two full ones and a last one from
        // .25 to .3.
        for (int i = 0; i < 8 && i < part * 8; i++)
        {
            Vector2 a = RimPoint(i / 8f),
                b = RimPoint(MathF.Min(part, (i + 1) / 8f));
            // The batch is open for quads, so each triangle repeats its last corner as the fourth.
            AddCorner(new(.5f));
            AddCorner(b);
            AddCorner(a);
            AddCorner(a);
        }

        static Vector2 RimPoint(float turn)
        {
            // Sine as x and cosine as y start at the top and turn clockwise. Dividing by the
            // larger one moves the point from the circle to the square's edge: a turn of 0 gives
            // (.5, 1), 1/8 gives the corner (1, 1). Corners thus fall on the steps of an eighth,
            // and straight triangles cover the rectangle exactly.
            var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
            return new Vector2(sin, cos) / MathF.Max(MathF.Abs(sin), MathF.Abs(cos)) / 2 + new Vector2(.5f);
        }
        void AddCorner(Vector2 at) =>
            AddVertex(
                Vector2.Transform(low + (high - low) * at, nodeToPixels),
                region.Left + (region.Right - region.Left) * at.X,
                region.Bottom + (region.Top - region.Bottom) * at.Y,
                color
            );
    }

    // ---- text ----

    public void DrawText(Text text)
    {
        var layout = text.FittedLayout;
        var area = text.Area;
        Vector2 low = area.LowerLeft,
            high = area.UpperRight;
        // scale turns layout sizes into raster pixels, and back turns raster pixels into local
        // units. Centred text of height 40 in an area from 0 to 100 has its top at 70.
        float scale = text.UpdateRasterScale(pixelsPerUnit) * layout.Scale,
            back = 1 / (scale / layout.Scale),
            top = text.AlignsToTop ? high.Y : (low.Y + high.Y + layout.Height) / 2;
        // In raster pixels. At .3 or less the outline pass is skipped.
        float outline = text.OutlineWidth * scale;
        uint ink = GetVertexColor(OutlineColor, text.Alpha);
        // Draws all outlines first, so that none covers a neighbouring letter.
        for (int pass = outline > .3f ? 0 : 1; pass < 2; pass++)
        {
            foreach (ref readonly var item in layout.Glyphs)
            {
                if (item.CodePoint is ' ' or '\n')
                    continue;
                // Each line is aligned by its own width, so the lines of a centred text are
                // centred one by one.
                float width = layout.Lines[item.LineIndex].Width * layout.Scale;
                float x =
                        (
                            text.Alignment == TextAlignment.Left ? low.X
                            : text.Alignment == TextAlignment.Right ? high.X - width
                            : (low.X + high.X - width) / 2
                        ) + item.X,
                    y = top - item.Y;
                DrawGlyph(
                    item.FontFace,
                    item.GlyphId,
                    item.Size * scale,
                    pass == 0 ? outline : 0,
                    new(x, y),
                    back,
                    pass == 0 ? ink : GetVertexColor(item.Color ?? text.Color, text.Alpha)
                );
            }
        }
    }

    void DrawGlyph(FontFace face, ushort glyph, float size, float outline, Vector2 at, float unitsPerPixel, uint color)
    {
        // Sizes go to the atlas in quarter pixels, limited to 4 to 400 pixels, so nearly equal
        // sizes share a region: 12.3 becomes 49 quarters, or 12.25.
        int quarters = Math.Clamp((int)MathF.Round(size * 4), 16, 1600),
            edge = (int)MathF.Round(outline * 4);
        var region = Atlas.GetRegion(face, glyph, quarters, edge);
        if (region.Texture == 0)
            return;
        // How far the start of the baseline lies from the region's left and upper edges.
        var (x, y) = FontFace.GetBaselineStart(quarters / 4f, edge / 4f);
        // The second condition holds if one pixel of the region covers one pixel on the screen,
        // within a hundredth. Otherwise snapping would change the glyph's size.
        if (IsCurrentNodeUpright && MathF.Abs(nodeToPixels.M11 * unitsPerPixel - 1) < .01f)
        {
            // Text that is neither stretched nor rotated is aligned to whole pixels.
            var p = Vector2.Transform(at, nodeToPixels);
            float left = MathF.Round(p.X - x),
                up = MathF.Round(p.Y + y);
            AddClippedQuad(region, left, up - region.Height, left + region.Width, up, 0, 0, 1, 1, color);
        }
        else
            AddQuad(
                region,
                at.X - x * unitsPerPixel,
                at.Y + (y - region.Height) * unitsPerPixel,
                at.X + (region.Width - x) * unitsPerPixel,
                at.Y + y * unitsPerPixel,
                0,
                0,
                1,
                1,
                color
            );
    }

    /// <summary>
    /// Labels belong to no node, so this sets clip rectangle, transform, alpha and brightness
    /// itself, with pixels as local units. A height of 30 is painted at size 32 and drawn with by =
    /// .9375.
    /// </summary>
    void DrawLabel(string text, string fontLanguage, Vector2 at, float height, uint color, float alpha)
    {
        clipRectangle = new(0, 0, Screen.Width, Screen.Height);
        nodeToPixels = Matrix3x2.Identity;
        (this.alpha, brightness) = (alpha, 1);
        // Sizes are rounded to a few steps, so that a label that keeps growing isn't painted anew in each frame.
        float size = MathF.Pow(2, MathF.Round(MathF.Log2(MathF.Max(4, height)) * 4) / 4),
            by = height / size,
            width = 0;
        // Measured with the true height, not the rounded size, so the label's width grows
        // smoothly.
        foreach (var rune in text.EnumerateRunes())
            if (Fonts.FindGlyph(fontLanguage, rune.Value) is var (face, glyph))
                width += face.GetGlyphWidth(glyph) * height;
        for (int pass = 0; pass < 2; pass++)
        {
            // Both passes start again at the same left end, so the letters land on their outlines.
            // The baseline lies .365 of the height below the given centre, 7.3 pixels for a height
            // of 20.
            float x = at.X - width / 2;
            foreach (var rune in text.EnumerateRunes())
            {
                var (face, glyph) = Fonts.FindGlyph(fontLanguage, rune.Value);
                if (rune.Value != ' ')
                    DrawGlyph(
                        face,
                        glyph,
                        size,
                        pass == 0 ? size * .085f : 0,
                        new(x, at.Y - height * .365f),
                        by,
                        GetVertexColor(pass == 0 ? OutlineColor : color, 1)
                    );
                // Spaces aren't drawn but still move the position on.
                x += face.GetGlyphWidth(glyph) * height;
            }
        }
    }

    // ---- quads ----

    bool IsCurrentNodeUpright => nodeToPixels.M12 == 0 && nodeToPixels.M21 == 0 && nodeToPixels.M11 > 0 && nodeToPixels.M22 > 0;

    /// <summary>
    /// Expects the lower left corner first, then the upper right one. A rectangle that merely
    /// touches the edge counts as outside.
    /// </summary>
    bool IsOutsideClip(Vector2 a, Vector2 b) => b.X <= clipRectangle.X || b.Y <= clipRectangle.Y || a.X >= clipRectangle.Z || a.Y >= clipRectangle.W;

    // The pixels per unit at which a sprite is painted. A widget's own scale counts only in a few steps, so that animating it doesn't paint the sprite anew in each frame.
    float GetRasterScale(float drawnScale)
    {
        // With 2 pixels per unscaled unit, a widget drawn at 3 has more = 1.5 and is painted at 4
        // pixels per unit; up to 2.6 it stays at 2.
        float more = drawnScale / unscaledPixelsPerUnit;
        return unscaledPixelsPerUnit
            * (
                more > 2.2f ? 3
                : more > 1.3f ? 2
                : more < .3f ? .3f
                : more < .6f ? .6f
                : 1
            );
    }

    // The colour with which a widget is drawn, including the alpha, brightness and colour multiplier that apply to it.
    uint GetVertexColor(uint color, float ownAlpha)
    {
        float a = Math.Clamp(alpha * ownAlpha * colorMultiplier.W, 0, 1);
        // The colour is multiplied by its alpha, as the premultiplied blend mode set in
        // BeginDrawing expects. The result is packed as RGBA with alpha in the lowest byte: white
        // at half alpha becomes 0x7f7f7f7f. Brightness darkens the colour but leaves the alpha
        // alone.
        var by = colorMultiplier * a * brightness;
        return (uint)((color >> 16 & 255) * by.X) << 24 | (uint)((color >> 8 & 255) * by.Y) << 16 | (uint)((color & 255) * by.Z) << 8 | (uint)(a * 255);
    }

    // Adds a quad between two corners in the widget's local space. u and v are fractions of the region, counted from its upper left corner.
    void AddQuad(AtlasRegion s, float x0, float y0, float x1, float y1, float u0, float v0, float u1, float v1, uint color)
    {
        Vector2 a = Vector2.Transform(new(x0, y0), nodeToPixels),
            c = Vector2.Transform(new(x1, y1), nodeToPixels);
        if (IsCurrentNodeUpright)
        {
            AddClippedQuad(s, a.X, a.Y, c.X, c.Y, u0, v0, u1, v1, color);
            return;
        }
        if (s.Texture == 0)
            return;
        // A rotated or mirrored quad isn't cut at the clip rectangle: it is drawn whole if its
        // middle lies inside, and otherwise not at all.
        var middle = (a + c) / 2;
        if (middle.X < clipRectangle.X || middle.Y < clipRectangle.Y || middle.X > clipRectangle.Z || middle.Y > clipRectangle.W)
            return;
        SetTexture(s.Texture);
        Vector2 b = Vector2.Transform(new(x1, y0), nodeToPixels),
            d = Vector2.Transform(new(x0, y1), nodeToPixels);
        var (l, t, r, m) = GetTextureCoordinates(s, u0, v0, u1, v1);
        // The lower corners get the bottom texture coordinate, because y grows upwards while v
        // counts from the top.
        AddVertex(a, l, m, color);
        AddVertex(b, r, m, color);
        AddVertex(c, r, t, color);
        AddVertex(d, l, t, color);
    }

    static (float, float, float, float) GetTextureCoordinates(AtlasRegion s, float u0, float v0, float u1, float v1)
    {
        float w = s.Right - s.Left,
            h = s.Bottom - s.Top;
        return (s.Left + w * u0, s.Top + h * v0, s.Left + w * u1, s.Top + h * v1);
    }

    // Adds the part of a quad that lies inside the clip rectangle. Its corners are in pixels.
    void AddClippedQuad(AtlasRegion s, float x0, float y0, float x1, float y1, float u0, float v0, float u1, float v1, uint color)
    {
        // Rejecting empty quads here also protects the divisions below.
        if (s.Texture == 0 || x1 <= clipRectangle.X || y1 <= clipRectangle.Y || x0 >= clipRectangle.Z || y0 >= clipRectangle.W || x1 <= x0 || y1 <= y0)
            return;
        float u = (u1 - u0) / (x1 - x0),
            v = (v1 - v0) / (y1 - y0);
        // Each cut moves the texture coordinate by the same share as the edge: a quad from 0 to
        // 100 with the clip's left at 25 starts at u = .25 instead of 0.
        if (x0 < clipRectangle.X)
        {
            u0 += (clipRectangle.X - x0) * u;
            x0 = clipRectangle.X;
        }
        if (x1 > clipRectangle.Z)
        {
            u1 -= (x1 - clipRectangle.Z) * u;
            x1 = clipRectangle.Z;
        }
        // Cutting at the bottom changes v1, not v0, since v counts from the top.
        if (y0 < clipRectangle.Y)
        {
            v1 -= (clipRectangle.Y - y0) * v;
            y0 = clipRectangle.Y;
        }
        if (y1 > clipRectangle.W)
        {
            v0 += (y1 - clipRectangle.W) * v;
            y1 = clipRectangle.W;
        }
        var (l, t, r, b) = GetTextureCoordinates(s, u0, v0, u1, v1);
        SetTexture(s.Texture);
        AddVertex(new(x0, y0), l, b, color);
        AddVertex(new(x1, y0), r, b, color);
        AddVertex(new(x1, y1), r, t, color);
        AddVertex(new(x0, y1), l, t, color);
    }

    /// <summary>
    /// To be called before the vertices of a quad, as it may end the open batch section and begin a
    /// new one.
    /// </summary>
    void SetTexture(uint wanted)
    {
        // With an unchanged texture, the section stays open unless the batch had no room for four
        // more vertices and was flushed.
        if (currentTexture == wanted && !Rlgl.CheckRenderBatchLimit(4))
            return;
        if (currentTexture != 0)
            Rlgl.End();
        Rlgl.SetTexture(currentTexture = wanted);
        Rlgl.Begin(DrawMode.Quads);
    }

    static void AddVertex(Vector2 at, float u, float v, uint color)
    {
        // Colour and texture coordinate apply to the vertex that follows, so Vertex2f must come
        // last.
        Rlgl.Color4ub((byte)(color >> 24), (byte)(color >> 16), (byte)(color >> 8), (byte)color);
        Rlgl.TexCoord2f(u, v);
        Rlgl.Vertex2f(at.X, at.Y);
    }

    static void BeginDrawing()
    {
        // Flushes what others have batched before matrices and blend mode change, or it would be
        // drawn with the UI's settings.
        Rlgl.DrawRenderBatchActive();
        SceneRenderer.RestoreViewport();
        Rlgl.MatrixMode(MatrixMode.Projection);
        Rlgl.LoadIdentity();
        // One unit is one pixel, with the origin at the lower left and y growing upwards.
        Rlgl.Ortho(0, Screen.Width, 0, Screen.Height, -1, 1);
        // With display scaling, the matrix that the library sets isn't the identity.
        Rlgl.MatrixMode(MatrixMode.ModelView);
        Rlgl.LoadIdentity();
        // What is drawn later covers what came before, so depth must not decide. Culling is off
        // because mirrored widgets turn their quads' corner order around.
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        instance.currentTexture = 0;
    }

    void EndDrawing()
    {
        if (currentTexture != 0)
            Rlgl.End();
        Rlgl.SetTexture(0);
        // The remaining quads must be drawn while the premultiplied blend mode is still set.
        Rlgl.DrawRenderBatchActive();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableBackfaceCulling();
    }
}
