using Engine;

namespace ZarnGame.Client;

/// <summary>What the crown chest's button and popup both show of the crown mission.</summary>
internal static class CrownMissionLook
{
    public static void ShowProgress(Slider bar, Text caption, int progress, PlayerMissionDBEntity mission)
    {
        var required = mission.GetRequrieProgress();
        bar.Value = PieceProgressBarPanel.ShareOf(progress, required);
        caption.Content = $"{progress}/{required}";
    }

    /// <summary>The player's pass lets every hero's damage count.</summary>
    public static bool EveryHeroCounts => Subscription_CrownChestMissionIgnoreCharGOP.IsHeldBy(Player);

    /// <summary>The heroes whose damage counts, one to an image, or a single sign for all of them; the other images are hidden.</summary>
    public static void ShowHeroes(List<Image> images, PlayerMissionDBEntity? mission)
    {
        List<Sprite> signs = mission is null ? []
            : EveryHeroCounts ? [GameSprites.Get("Sprite/Promotions/AnyHero")]
            : [.. mission.getIntIdFromParam().Where(static id => BaseCardExcelManager.Instance.GetDataByID(id) is not null)
                .Select(static id => StaticDataGetter.LoadRoleToken(id, ""))];
        for (var i = 0; i < images.Count; i++)
        {
            images[i].Object.Active = i < signs.Count;
            if (i < signs.Count) images[i].Sprite = signs[i];
        }
    }

    public static void ShowPrivilege(List<SceneObject> marks)
    {
        var player = Player;
        foreach (var mark in marks) mark.Active = Subscription_DoubleCrownChestRewardGOP.IsHeldBy(player);
    }
}
