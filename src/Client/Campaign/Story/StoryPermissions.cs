namespace ZarnGame.Client;

/// <summary>The permissions that story stages cost, as the screens show and replenish them.</summary>
public static class StoryPermissions
{
    private const string Category = "StoryMode";
    private const AdPlacementType Placement = AdPlacementType.increasePVEStoryPermission;

    /// <summary>Counts a refill that is due, which the server makes at the next start.</summary>
    public static int Count => new CheckAndRefillPVEPermission_GOP(TimeControl.GetNowTime()).check(Player) == GameOPResultCode.SuccessAndRefillPermission
        ? GameDefinitions.Instance.PVE_STORY_PERMISSION_MAX
        : Player.playerDBEntity!.PVEStoryPermissionCount;

    public static string CountText => $"{Count}/{GameDefinitions.Instance.PVE_STORY_PERMISSION_MAX}";

    /// <summary>Takes the count of an answer, in which a refill that was due has been made.</summary>
    public static void Store(int count)
    {
        new CheckAndRefillPVEPermission_GOP(TimeControl.GetNowTime()).execute(Player);
        Player.playerDBEntity!.PVEStoryPermissionCount = count;
        if (PvEStoryModePanel.Loaded is { } panel) panel.UpdateCount();
        if (Screens.FindLoaded(nameof(StoryModeCharPagePopup)) is StoryModeCharPagePopup page) page.UpdateCount();
    }

    /// <summary>Asks a player who has none left whether they want a spare one.</summary>
    public static void Offer()
    {
        if (Screens.PopupDirectly<TwoButtonPopUpPanel>() is not { } question) return;
        question.SetText(Localizer.GetLocalization(Category, "WatchAdRefillPermission"));
        question.SetTwoButtonText(Localizer.GetLocalization(Category, "Cancel"), Localizer.GetLocalization(Category, "Watch"));
        question.ButtonRightDel = static () => AdKitIntegrator.Instance.ExecuteADFunction(Placement, Player, static (ending, ad, isRewarded) =>
            new PVEStory_GainPermissionRequestAndResponseHandler(ending, $"{Placement}", ad?.key ?? AdRules.NoAdKey, ad is not null && isRewarded).Send());
    }
}
