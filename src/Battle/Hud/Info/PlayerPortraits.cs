using Engine;

namespace ZarnGame.Battle;

public static class PlayerPortraits
{
    /// <summary>The face of the player's character, as cards show it.</summary>
    public static Sprite Of(PlayerBase player) =>
        StaticDataGetter.LoadUIPortraitCharCard(BaseCardExcelManager.Instance.GetDataByID(player.info.playerDeck.CharacterCardId)?.imageName ?? "");
}
