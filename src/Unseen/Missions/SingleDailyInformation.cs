/*
 * Gives mission rows a common base whose refresh does nothing, and one row that takes just a text
 * and its color.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Unseen;

/// <summary>A row of the <see cref="MissionPanel"/>.</summary>
[NeedsRect]
public class SingleMissionObject : Component
{
    public virtual void refreshData() { }
}

public class SingleDailyInformation : SingleMissionObject
{
    [Part] public Text txtDesc = null!;

    public void SetData(string text, SKColor color)
    {
        txtDesc.Content = text;
        txtDesc.Color = color;
    }
}
