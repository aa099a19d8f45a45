/*
 * Shows one start point as a marker. SetData places and turns it without a highlight; a later
 * choice only recolours and raises it.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>An arrow on the board where a player starts.</summary>
public sealed class Editor_StartPointBeha : ZarnGameObject
{
    [Part] public SpriteRenderer meshRenderer = null!;

    /// <summary>The player's index.</summary>
    [NotCopied] public int index;
    /// <summary>
    /// The map's own object once SetData has run, so edits made through it reach the map.
    /// </summary>
    [NotCopied] public StartPointData data = new();

    public void SetData(int index, StartPointData start)
    {
        this.index = index;
        data = start;
        SetToZarnGamePosition(start.x, start.y);
        SetRotation(start.startDirection);
        SetHighlight(false);
    }

    public void SetHighlight(bool isOn)
    {
        meshRenderer.Color = isOn ? Palette.Bad : Palette.Ink;
        // Raises the chosen arrow by 1, so it stands out from others on the same cell.
        meshRenderer.Transform.LocalPosition = meshRenderer.Transform.LocalPosition with { Y = isOn ? 1 : 0 };
    }
}
