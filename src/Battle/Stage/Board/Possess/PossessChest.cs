/*
 * Shows the left or the right chest sprite and mirrors it each frame to match its token's
 * billboard. SetRightOrLeftAndCharacter has to run first: until it picks currentRenderer, the
 * look, visibility and order calls do nothing.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>One half of a pair of chests; it looks the way that its token does.</summary>
public class PossessChest : PossessGodBase
{
    [Part] public SpriteRenderer leftChest = null!;
    [Part] public SpriteRenderer rightChest = null!;
    private SpriteRenderer? currentRenderer;
    private RigBattleCharacter? character;

    public void SetRightOrLeftAndCharacter(bool isRight, RigBattleCharacter character)
    {
        this.character = character;
        currentRenderer = isRight ? rightChest : leftChest;
        rightChest.Object.Active = isRight;
        leftChest.Object.Active = !isRight;
    }

    public override Renderer? GetRenderer() => currentRenderer;

    /// <summary>A sprite has no grey look; its colour stands in for it.</summary>
    public override void SetMaterialProperty(MaterialProperties look)
    {
        if (currentRenderer == null || !look.TryGetFloat("_GrayScale", out var light)) return;
        // The float becomes one byte for all three channels, so .5 gives 128; alpha keeps its
        // value, so a fade survives.
        var grey = (byte)MathF.Round(Math.Clamp(light, 0, 1) * 255);
        currentRenderer.Color = new(grey, grey, grey, currentRenderer.Color.Alpha);
    }

    public override void SetRenderActive(bool show)
    {
        if (currentRenderer != null) base.SetRenderActive(show);
    }

    public override void SetSortingLayer(int startLayerOrder)
    {
        if (currentRenderer != null) base.SetSortingLayer(startLayerOrder);
    }

    protected override void OnFrame()
    {
        if (currentRenderer != null && character != null && character.rigBillboard != null)
        {
            var size = currentRenderer.Transform.LocalScale;
            // CopySign replaces the sign and keeps the size, so repeating it each frame cannot
            // toggle the sprite: -1.2 without a flip becomes 1.2 and stays there.
            size.X = MathF.CopySign(size.X, character.rigBillboard.isFlip ? -1 : 1);
            currentRenderer.Transform.LocalScale = size;
        }
        TakeTurn();
    }
}
