namespace ZarnGame;

/// <summary>Maps the reward types of tables to those of granted rewards.</summary>
public static class RewardTypeExtensions
{
    /// <summary><c>null</c> for chests, which are granted as records of their own, and for unknown types.</summary>
    public static FinalRewardType? ToFinalRewardType(this RewardType type) => type switch
    {
        RewardType.money => FinalRewardType.Money,
        RewardType.diamond => FinalRewardType.Diamond,
        RewardType.card or RewardType.specificCard => FinalRewardType.SpecificCard,
        RewardType.missionPoint => FinalRewardType.MissionPoint,
        RewardType.emoji => FinalRewardType.Emoji,
        RewardType.soul => FinalRewardType.Soul,
        RewardType.profilePhoto => FinalRewardType.ProfilePhoto,
        RewardType.diceSkin => FinalRewardType.DiceSkin,
        RewardType.charSkin => FinalRewardType.CharacterSkin,
        RewardType.wonderSkin => FinalRewardType.WonderSkin,
        RewardType.playerItem => FinalRewardType.PlayerItem,
        RewardType.Decoration => FinalRewardType.Decoration,
        RewardType.DecorationPieces => FinalRewardType.DecorationPieces,
        RewardType.Medal => FinalRewardType.Medal,
        _ => null,
    };

    /// <summary>Whether a row of this type holds an item's id in its <c>stringParam</c>.</summary>
    public static bool NamesAnItem(this RewardType type) =>
        type is RewardType.emoji or RewardType.profilePhoto or RewardType.diceSkin or RewardType.charSkin or RewardType.wonderSkin
            or RewardType.playerItem or RewardType.Decoration or RewardType.DecorationPieces or RewardType.Medal;
}
