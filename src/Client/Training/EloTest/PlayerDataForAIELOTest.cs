using Engine;

namespace ZarnGame.Client;

/// <summary>A rated participant of the Elo test.</summary>
/// <param name="obj">Its marker on the line; <c>null</c> for the random players.</param>
public sealed class PlayerDataForAIELOTest(int elo, int level, RectTransform? obj = null)
{
    public int oriElo { get; } = elo;
    public int level { get; } = level;

    public int ELO
    {
        get;
        set
        {
            field = value;
            if (obj != null) obj.AnchoredPosition = new(value, 0);
        }
    } = elo;
}
