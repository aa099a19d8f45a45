/*
 * Keeps a cell's colour and its isHighlighted flag in step. DragHandler reports a dragged thing
 * through the OnTouch methods, and all of them end in Show, the one place that changes both.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Unseen;

/// <summary>A cell that lights up while something is dragged over it.</summary>
public class SingleGrid : Component
{
    public int index = -1;
    public int tileX;
    public int tileY;
    [NotCopied] public List<SingleGrid> neighbours = [];
    public bool isJunction;
    [NotCopied] public bool isHighlighted;
    public Vector3 vectorPosition;
    [NotCopied] public Action<SingleGrid>? Selected;
    [NotCopied] public Func<SingleGrid, int, List<SingleGrid>>? FindNeighbours;
    public SKColor highlightColor = SKColors.Red;
    public SKColor unhighlightColor = SKColors.White;
    public SKColor hoveredColor = SKColors.Yellow;

    /// <summary>
    /// Called in each frame while a thing hovers here; the check avoids painting a lit cell again.
    /// </summary>
    public void OnTouchEnter()
    {
        if (!isHighlighted) Highlight();
    }

    public void OnTouchExit()
    {
        if (isHighlighted) Unhighlight();
    }

    public void OnTouchRelease() => Unhighlight();

    public void Highlight() => Show(true);

    public void Unhighlight() => Show(false);

    private void Show(bool isLit)
    {
        isHighlighted = isLit;
        // Without a mesh only the flag changes. The cell's own material is coloured, so its
        // neighbours keep theirs.
        if (GetComponent<MeshRenderer>() is { } mesh) mesh.OwnMaterial.Color = isLit ? highlightColor : unhighlightColor;
    }
}
