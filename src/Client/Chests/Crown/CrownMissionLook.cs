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

    /// <summary>The heroes whose wins count, one to an image; the other images are hidden.</summary>
    public static void ShowHeroes(List<Image> images, PlayerMissionDBEntity? mission)
    {
        var heroes = mission?.getIntIdFromParam().FindAll(static id => BaseCardExcelManager.Instance.GetDataByID(id) is not null) ?? [];
        for (var i = 0; i < images.Count; i++)
        {
            images[i].Object.Active = i < heroes.Count;
            if (i < heroes.Count) images[i].Sprite = StaticDataGetter.LoadRoleToken(heroes[i], "");
        }
    }

    public static void ShowPrivilege(List<SceneObject> marks)
    {
        var player = ClientDataController.Instance.fromServerData.playerData;
        foreach (var mark in marks) mark.Active = Subscription_DoubleCrownChestRewardGOP.IsHeldBy(player);
    }
}
