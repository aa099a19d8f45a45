using Engine;

namespace ZarnGame.Client;

/// <summary>A content that is one picture. A single piece shows no count.</summary>
public abstract class ShopItemContent_Picture : ShopItemContent_Base
{
    [Part] public Image picture = null!;

    public override void SetQuantityText(int quantity) => SetQuantityText(quantity > 1 ? Counts.Times(quantity) : "");

    /// <summary>A picture that the game doesn't ship is fetched from the server's reward pictures.</summary>
    protected string Show(string name, string folder, string imageName)
    {
        if (StaticDataGetter.LoadSpriteInAtlas(folder, imageName) is { } sprite) picture.Sprite = sprite;
        else AsyncDataGetter.LoadSprite(GameDefinitions.Instance.REWARD_STREAMASSET_PATH + imageName, RewardWidgets.Into(picture));
        return name;
    }
}
