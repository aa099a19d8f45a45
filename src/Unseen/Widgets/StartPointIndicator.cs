/*
 * Wraps a scene object as a marker that is red when selected and black otherwise. The constructor
 * takes the object over at once: it resets scale and position and paints it black.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Unseen;

/// <summary>Marks where a way over the cells begins.</summary>
public class StartPointIndicator
{
    public readonly int x;
    public readonly int y;
    public readonly SceneObject startPointGO;

    public StartPointIndicator(int x, int y, SceneObject startPointGO)
    {
        this.x = x;
        this.y = y;
        this.startPointGO = startPointGO;
        startPointGO.Transform.LocalScale = Vector3.One;
        // The position does not follow from x and y, which are only stored; whoever creates the
        // marker has to place it afterwards.
        startPointGO.Transform.Position = Vector3.One;
        Unselect();
    }

    public void Select() => Paint(SKColors.Red);

    public void Unselect() => Paint(SKColors.Black);

    private void Paint(SKColor color)
    {
        if (startPointGO.GetComponent<MeshRenderer>() is { } mesh) mesh.OwnMaterial.Color = color;
    }
}
