using Engine;

namespace ZarnGame.Client;

/// <summary>The texts and pictures that several views of missions share.</summary>
public static class QuestLook
{
    public static string Text(string id) => Localizer.GetLocalization("UIMainQuest", id);

    public static string Countdown(TimeSpan left) => TimeControl.GetTimeFormatShort(left, showZero: true);

    public static List<RewardContentExcelEntity> ContentsOf(MissionRewardExcelEntity? reward) =>
        [.. (reward?.contentList ?? []).Select(RewardContentExcelManager.Instance.GetDataByID).OfType<RewardContentExcelEntity>()];

    /// <summary>The hero or card that the mission names, or else a picture of its rule.</summary>
    public static Sprite PictureOf(PlayerMissionDBEntity mission)
    {
        var picture = (mission.HasCard ? BaseCardExcelManager.Instance.GetDataByID(mission.CardId) : null) switch
        {
            { cardType: ECardType.Character } hero => StaticDataGetter.LoadRoleToken(hero.id, ""),
            { } card => StaticDataGetter.LoadUICardSprite(card.imageName),
            null => StaticDataGetter.LoadQuestImage($"Rule/{$"{mission.excelEntity?.ruleType}".Split('_')[0]}"),
        };
        return picture != null ? picture : StaticDataGetter.LoadRewardIconBig(nameof(RewardType.missionPoint));
    }

    /// <summary>The closed chest, or the icon of the cards' rarity or else of the reward's type.</summary>
    public static Sprite PictureOf(RewardContentExcelEntity content) => ChestMainExcelManager.Instance.GetDataByID(content.chestType) is { } chest
        ? StaticDataGetter.LoadUIChestSprite(chest.closeImageName)
        : StaticDataGetter.LoadRewardIconBig(content.cardType == CardRarityType.None ? $"{content.rewardType}" : $"{content.cardType}");

    /// <summary>Shows the chest that is a mission's first reward.</summary>
    /// <returns>What it holds; <c>null</c> if the reward is no chest.</returns>
    public static ChestInfoExcelEntity? ShowChest(PlayerMissionDBEntity mission, Image picture, Text name)
    {
        var type = ContentsOf(mission.rewardExcelEntity).FirstOrDefault()?.chestType ?? "";
        if (ChestMainExcelManager.Instance.GetDataByID(type) is not { } chest) return null;
        picture.Sprite = StaticDataGetter.LoadUIChestSprite(chest.closeImageName);
        name.Content = chest.chestName;
        return ChestInfoExcelManager.Instance.getDataByTypeTier(type, mission.rewardArenaLv);
    }
}
