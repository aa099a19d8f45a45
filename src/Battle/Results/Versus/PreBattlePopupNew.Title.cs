/*
 * Fills in the versus screen's title and board name. The first SetArena derives the map type from
 * the controller, and the second stores it in battleType and picks the title images. FadeIn and
 * OnPointerClick read battleType later, so the arena has to be set before the intro starts.
 */
using Engine;

namespace ZarnGame.Battle;

// The title: what kind of battle it is, and its board.
public partial class PreBattlePopupNew
{
    private const string NoImage = "N/A";

    [Part] public Image imgTutorialNormal = null!;
    [Part] public Image imgTutorialEffect = null!;

    /// <summary>Shows the campaign's name when it has no title image.</summary>
    [Part] public Text imgTutorialNormal_Text = null!;

    public override void SetArena(ClientBattleControllerBase controller)
    {
        var setting = controller.battleSetting;
        // A mission connection wins over the game mode, which is looked at only for other
        // connections.
        var type = controller.GetMapConnectionType() == EBattleConnectionType.Mission ? PreBattleMapType.Mission : setting.gameMode switch
        {
            EGameMode.PvAISpecialSingleMode => PreBattleMapType.SingleMode,
            EGameMode.GuildBossFight => PreBattleMapType.GuidEvent,
            _ => PreBattleMapType.Normal,
        };
        SetArena(setting, type);
    }

    public void SetArena(BattleSetting setting, PreBattleMapType mapType)
    {
        battleType = mapType;
        arenaNameText.Content = setting.Title;
        arenaStyleNameText.Content = setting.BoardName;

        if (mapType != PreBattleMapType.Mission) ShowTitleImages(null, null, "");
        else if (CampaignExcelManager.Instance.GetDataByID(setting.targetCampaignId) is { IsTutorial: true } campaign)
            ShowTitleImages(Find(campaign.normalNameImage), Find(campaign.effectNameImage), Localizer.GetLocalization("MissionNameLeftCategory", campaign.id));
        else
        {
            // Only "zh" and "cn" have images of their own; "fr", for example, loads
            // "RQ_Normal_en".
            var language = Localizer.LanguageName is "zh" or "cn" ? Localizer.LanguageName : "en";
            ShowTitleImages(StaticDataGetter.LoadRewardQuestText("RQ_Normal_" + language), StaticDataGetter.LoadRewardQuestText("RQ_Effect_" + language), "");
        }

        // An empty path and "N/A" both give null, which makes ShowTitleImages fall back to the
        // campaign's name.
        static Sprite? Find(string path) => path is "" or NoImage ? null : StaticDataGetter.LoadSpriteInAtlas("", path);
    }

    /// <summary>
    /// Only a missing name image brings up the fallback text; a missing effect image is just
    /// switched off.
    /// </summary>
    private void ShowTitleImages(Sprite? name, Sprite? effect, string fallback)
    {
        imgTutorialNormal.Sprite = name;
        imgTutorialNormal.Enabled = name is not null;
        imgTutorialEffect.Sprite = effect;
        imgTutorialEffect.Enabled = effect is not null;
        imgTutorialNormal_Text.Content = name is null ? fallback : "";
    }
}
