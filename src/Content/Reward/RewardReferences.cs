namespace ZarnGame.Content;

internal sealed class RewardReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        check.Each<RewardContentExcelEntity>(reward => CheckItem(check, reward.rewardType, reward.stringParam, reward.specificCardId));
        check.Each<BattleGainResourceExcelEntity>(gain => check.Require(
            gain.mainId == BattleGainResourceExcelManager.LadderWin, $"mainId is {BattleGainResourceExcelManager.LadderWin}, which alone pays"));
    }

    /// <summary>Players would claim a reward without its item for nothing.</summary>
    public static void CheckItem(ReferenceChecker check, RewardType type, string name, int card)
    {
        if (type == RewardType.specificCard) check.Row<BaseCardExcelEntity>(card);
        if (!type.NamesAnItem()) return;
        check.Require(name != "", "it names no item");
        Action<object> checkName = type switch
        {
            RewardType.emoji => check.Row<MotionEmojiExcelEntity>,
            RewardType.profilePhoto => check.Row<ProfilePhotoExcelEntity>,
            RewardType.diceSkin => check.Row<CustomDiceExcelEntity>,
            RewardType.charSkin => check.Row<CharacterModelExcelEntity>,
            RewardType.wonderSkin => check.Row<WonderSkinExcelEntity>,
            RewardType.playerItem => check.Row<PlayerItemExcelEntity>,
            RewardType.Medal => check.Row<MedalExcelEntity>,
            _ => check.Row<HomeLandFacilityExcelEntity>,
        };
        checkName(name);
    }
}
