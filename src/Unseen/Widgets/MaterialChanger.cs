using Engine;
using SkiaSharp;

namespace ZarnGame.Unseen;

/// <summary>Colours the first mesh on or below its object; others with the same material keep theirs.</summary>
public class MaterialChanger : Component
{
    public SKColor color = SKColors.Blue;

    protected override void OnStarted()
    {
        if (Object.GetComponentInChildren<MeshRenderer>(includeInactive: true) is { } mesh) mesh.OwnMaterial.SetColor("_Color", color);
    }
}
