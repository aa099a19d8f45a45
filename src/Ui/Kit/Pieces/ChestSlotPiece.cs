/*
 * Draws a chest slot in one of four states, from back to front: a glow if it is ready, the slab in
 * the state's colours, then what lies on its face. An empty slot gets a dashed outline and ends
 * there, so a chest passed with that state isn't drawn. The other states get rays, and the chest
 * if there is one.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

public enum ChestSlotState
{
    Empty,
    /// <summary>The chest waits for its turn.</summary>
    Waiting,
    Opening,
    Ready,
}

/// <summary>
/// A place for a chest that was won. A label lies over its upper edge, what can be done stands at its foot.
/// </summary>
public sealed record ChestSlotPiece(ChestSlotState State, ChestKind? Chest = null, float Width = 196, float Height = 186) : KitPiece(Width, Height)
{
    private const float Radius = 28;

    private static readonly Slab EmptyBody = new(new(0xFF4A3A92), new(0xFF362774), new(0xFF241752));
    private static readonly Slab WaitingBody = new(new(0xFF8E78E8), new(0xFF5A41B4), new(0xFF38257E));
    private static readonly Slab OpeningBody = new(new(0xFFA8F2B0), new(0xFF43BE86), new(0xFF1F7D64));
    private static readonly Slab ReadyBody = new(new(0xFFFFF0A0), new(0xFFFFB937), new(0xFFC9741E));

    public override void Draw(SKCanvas canvas)
    {
        if (State == ChestSlotState.Ready) canvas.SoftShadow(Area.Grow(12), 40, new SKColor(0xFFFFF3A0).Opacity(.9f), 18);
        // The last arm takes Ready and also any value outside the enum.
        var body = State switch
        {
            ChestSlotState.Empty => EmptyBody,
            ChestSlotState.Waiting => WaitingBody,
            ChestSlotState.Opening => OpeningBody,
            _ => ReadyBody,
        };
        // The shared bodies hold only colours; this copy adds the shape, so all states have the
        // same one.
        body = body with { Radius = Radius, Outline = 4.5f, Lip = 8, Shadow = .42f, ShadowDown = 9, ShadowBlur = 10 };
        var face = body.Draw(canvas, Area);
        if (State == ChestSlotState.Empty)
        {
            canvas.LightEdge(face, Radius, 2.5f, Palette.White, .3f, 0, 70);
            DrawOutlineOfNothing(canvas, face);
            return;
        }

        using (canvas.Within(face, Radius))
        {
            using var ray = Paints.Fill(Palette.White.Opacity(State == ChestSlotState.Ready ? .34f : .1f));
            canvas.Rays(new(face.MidX, 76), 10, 220, .28f, ray, .12f);
        }
        canvas.LightEdge(face, Radius, 2.5f, Palette.White, .8f, 0, 70);
        if (Chest == null) return;
        // The shadow goes first to lie under the chest. Both follow Width sideways, but their
        // heights are fixed, so another Height doesn't move them.
        canvas.FillOval(Width / 2, 122, 72, 14, Palette.Ink.Opacity(.4f), 5);
        canvas.DrawChest(Chest, Width / 2, 96, .7f, degrees: State == ChestSlotState.Ready ? -4 : 0);
    }

    private static void DrawOutlineOfNothing(SKCanvas canvas, SKRect face)
    {
        using var dashes = Paints.Line(Palette.Night4.Opacity(.55f), 4);
        dashes.PathEffect = SKPathEffect.CreateDash([13, 11], 0);
        canvas.Round(face.Grow(-18), 18, dashes);
    }
}
