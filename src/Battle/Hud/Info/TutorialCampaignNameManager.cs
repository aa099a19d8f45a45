/*
 * Shows a left and a right caption, taken either from a campaign or from a game mode. Both
 * overloads write the same container and texts, so the later call wins. With nothing to name, the
 * container is hidden and the old texts stay in it unseen.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Names the lesson, or the special kind of battle, at the upper edge of the screen.</summary>
[NeedsRect]
public class TutorialCampaignNameManager : Component
{
    private const string leftCategoryName = "MissionNameLeftCategory";
    private const string rightCategoryName = "MissionNameRightCategory";

    [Part] public SceneObject container = null!;
    [Part] public Text leftText = null!;
    [Part] public Text rightText = null!;

    /// <param name="campaign">Without one nothing is shown.</param>
    public void SetText(CampaignExcelEntity? campaign)
    {
        container.Active = campaign is not null;
        if (campaign is null) return;
        leftText.Content = Localizer.GetLocalization(leftCategoryName, campaign.id);
        // A translation under the campaign's id takes precedence; if it is empty, the name from
        // the campaign's row is used.
        rightText.Content = Localizer.GetLocalization(rightCategoryName, campaign.id) is { Length: > 0 } own ? own : campaign.name;
    }

    /// <summary>Most kinds have no name.</summary>
    public void SetText(EGameMode gameMode)
    {
        // The result is the localization category, and each category is read with the same two
        // keys; an empty one means that the mode has no caption.
        var category = gameMode switch
        {
            EGameMode.PvAISpecialSingleMode => "BattleSingleBattle",
            EGameMode.GuildBossFight => "GuildBossBattle",
            EGameMode.PvPFairFight => "PvPFairFightBattle",
            _ => "",
        };
        container.Active = category != "";
        if (category == "") return;
        leftText.Content = Localizer.GetLocalization(category, "TopLeftText");
        rightText.Content = Localizer.GetLocalization(category, "TopRightText");
    }
}
