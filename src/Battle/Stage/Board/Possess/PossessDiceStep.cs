using Engine;

namespace ZarnGame.Battle;

/// <summary>The value that the next dice will show, and for how many turns.</summary>
public class PossessDiceStep : PossessBehaviorBase
{
    public SpriteRenderer? turnCount;

    /// <summary>How many of the values, from the first on, are alike.</summary>
    public static int CountEqual(IReadOnlyList<int> values) => values.TakeWhile(value => value == values[0]).Count();

    public override void SetCountNumSprite(int num, bool isInfinite)
    {
        countNumber = num;
        if (countNumberSprite == null) return;
        countNumberSprite.Sprite = StaticDataGetter.LoadDiceNum_Step(num);
        countNumberSprite.Order = nowSortingOrder;
    }

    public void SetTurnCountSprite(int num)
    {
        if (turnCount == null) return;
        turnCount.Sprite = StaticDataGetter.LoadNumber_Green(num);
        turnCount.Order = nowSortingOrder + SortingLayerExtension.SORTINGORDER_TURNCOUNT;
    }

    /// <summary>Shows how far the player's next throws will lead, with all of their dice.</summary>
    public void Refresh(PlayerBase player) => BuffTurnCountDown([.. player.diceBuffQueue.Select(buff => buff.StepsOf(player))]);

    /// <summary>A move is over, with or without a throw: shows what is still fixed.</summary>
    public void BuffTurnCountDown(List<int>? diceBuffValues)
    {
        if (diceBuffValues is not { Count: > 0 })
        {
            RemoveGameObj(null);
            return;
        }
        SetCountNumSprite(diceBuffValues[0], false);
        SetTurnCountSprite(CountEqual(diceBuffValues));
    }

    public void SetTurnNumberDirection(bool isFlip)
    {
        SetCountNumberDirection(isFlip);
        if (turnCount != null) SetReadable(turnCount.Transform, isFlip);
    }

    public override void SetLayer(int x, int y, int sortingOrder)
    {
        base.SetLayer(x, y, sortingOrder);
        SetOrder(turnCount, nowSortingOrder + SortingLayerExtension.SORTINGORDER_TURNCOUNT);
    }

    public void ClearBuffQueue() => RemoveGameObj(null);
}
