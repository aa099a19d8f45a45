namespace ZarnGame;

public partial class PlayerData
{
    /// <summary>The flag of a player who has sent an emoji in a battle.</summary>
    public const string BattlePassEmoji = "BattlePassEmoji";

    /// <summary>The loadout's emojis in slot order, without those that have left the table.</summary>
    public List<string> GetEmojiLoadout() =>
    [
        .. from slot in playerUsingEmoji ?? []
           where MotionEmojiExcelManager.Instance.GetDataByID(slot.Value.EmojiID) != null
           orderby slot.Key
           select slot.Value.EmojiID,
    ];
}
