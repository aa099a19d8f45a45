/*
 * Shows a count as a row of digit sprites centred on numberSet. SetCountNumSprite clamps the count
 * at 0, turns it into text and gives each character one renderer of numberSpriteList, hiding the
 * renderers left over. Scale and spacing both depend on the number of digits.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Base of the views with a centred number of several digits.</summary>
public class PossessBehaviourWithNumberAtMiddleBase : PossessBehaviorBase
{
    [Part] public Transform numberSet = null!;

    /// <summary>One for each digit.</summary>
    public List<SpriteRenderer> numberSpriteList = [];

    public override void SetCountNumberDirection(bool isFlip) => SetReadable(numberSet, isFlip);

    public override void SetCountNumSprite(int num, bool isInfinite)
    {
        base.SetCountNumSprite(num, isInfinite);
        var digits = $"{Math.Max(num, 0)}";
        var more = .2f * (digits.Length - 1);
        var apart = more + .3f;
        // Integer halves centre the row: one digit sits at 0, two at -.25 and .25 (apart .5, scale
        // .8), three at -.7, 0 and .7 (apart .7, scale .6).
        var first = digits.Length % 2 == 1 ? -apart * (digits.Length / 2) : apart * (1 - digits.Length / 2) - .5f * apart;
        for (var i = 0; i < numberSpriteList.Count; i++)
        {
            var digit = numberSpriteList[i];
            digit.Object.Active = i < digits.Length;
            if (i >= digits.Length) continue;
            digit.Sprite = StaticDataGetter.LoadNumber_Green(digits[i] - '0');
            digit.Transform.LocalPosition = new(first + i * apart, 0, 0);
            digit.Transform.LocalScale = new(1 - more, 1 - more, 1);
        }
    }
}
