using Engine;

namespace ZarnGame.Battle;

public static class StaticCardDisplayer
{
    /// <summary>Shows the mark of secret cards and hides it for others.</summary>
    public static void DisplayCardType(Image? image, ECardFuncType funcType)
    {
        if (image == null) return;
        image.Object.Active = funcType == ECardFuncType.Secret;
        if (funcType == ECardFuncType.Secret) image.Sprite = StaticDataGetter.LoadCardTypeSprite("IconSecret");
    }
}
