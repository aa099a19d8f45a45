using Engine;

namespace ZarnGame.Client;

/// <summary>The badges of two unions that are in a close race.</summary>
[NeedsRect]
public class RankAreCloseUI : Component
{
    [Part] public Image leftBadge = null!;
    [Part] public Image rightBadge = null!;

    public void SetData(TinyUnionData left, TinyUnionData right)
    {
        leftBadge.Sprite = StaticDataGetter.LoadUnionBadge(left.IconName);
        rightBadge.Sprite = StaticDataGetter.LoadUnionBadge(right.IconName);
    }
}
