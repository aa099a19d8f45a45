using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>Frames the node that the player has reached, with a tag on the side that faces the bracket's middle.</summary>
[NeedsRect]
public class KO_Schedule_YourObject : Component
{
    /// <summary>Added to the size of the framed box.</summary>
    public Vector2 borders;

    [Part] private RectTransform targetFrame = null!;
    [Part] private SceneObject leftObj = null!;
    [Part] private SceneObject rightObj = null!;

    public void TraceOnTargetRect(RectTransform target)
    {
        Object.Rect.Size = target.Size;
        Transform.Position = target.Position;
        targetFrame.Size = target.Size + borders;
        rightObj.Active = !(leftObj.Active = target.Position.X > 0);
    }
}
