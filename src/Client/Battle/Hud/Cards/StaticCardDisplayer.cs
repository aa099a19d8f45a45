/*
 * Switches a card's secret mark on or off; a missing image is passed over, and the sprite is
 * loaded for secret cards alone.
 */
using Engine;

namespace ZarnGame;

public static class StaticCardDisplayer
{
    /// <summary>Secret cards carry a mark; others none.</summary>
    public static void DisplayCardType(Image? image, ECardFuncType funcType)
    {
        if (image == null) return;
        image.Object.Active = funcType == ECardFuncType.Secret;
        if (funcType == ECardFuncType.Secret) image.Sprite = StaticDataGetter.LoadCardTypeSprite("IconSecret");
    }
}
