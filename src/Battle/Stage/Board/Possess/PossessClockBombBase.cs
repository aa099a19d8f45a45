/*
 * Stacks a bomb, its clock and its number as three sprites that are ordered and shown together.
 * SetLayer runs the base placement and then passes its order on to SetSortingLayer.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>A bomb with a clock that counts down.</summary>
public abstract class PossessClockBombBase : PossessBehaviorBase
{
    [Part] public SpriteRenderer BombRenderer = null!;
    public SpriteRenderer? clockRenderer;
    public SpriteRenderer? numberRenderer;

    public override void SetLayer(int x, int y, int sortingOrder)
    {
        base.SetLayer(x, y, sortingOrder);
        SetSortingLayer(sortingOrder);
    }

    public override void SetSortingLayer(int startLayerOrder)
    {
        // The number must stay above the clock and the clock above the bomb: a start of 10 gives
        // 11, 12 and 13.
        SetOrder(BombRenderer, startLayerOrder + 1);
        SetOrder(clockRenderer, startLayerOrder + 2);
        SetOrder(numberRenderer, startLayerOrder + 3);
    }

    public override void SetRenderActive(bool show)
    {
        SetShown(BombRenderer, show);
        SetShown(clockRenderer, show);
        SetShown(numberRenderer, show);
    }
}
