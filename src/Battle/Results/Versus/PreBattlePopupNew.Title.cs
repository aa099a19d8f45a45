using Engine;

namespace ZarnGame.Battle;

// The title: an arena, an event or a campaign stage.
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
        var type = controller.GetMapConnectionType() == EBattleConnectionType.Mission ? PreBattleMapType.Mission : setting.gameMode switch
        {
            EGameMode.PvAISpecialSingleMode => PreBattleMapType.SingleMode,
            EGameMode.GuildBossFight => PreBattleMapType.GuidEvent,
            _ => PreBattleMapType.Normal,
        };
        SetArena(setting.arenaLevel, type, type == PreBattleMapType.Mission ? controller.campaignController.campaignID : "", setting.overrideMapID);
    }

    public void SetArena(int arenaLv, PreBattleMapType mapType, string campaignID, int overrideMapExcelID)
    {
        battleType = mapType;
        var look = ArenaLook(arenaLv, overrideMapExcelID);
        var campaign = CampaignExcelManager.Instance.GetDataByID(campaignID);
        arenaStyleNameText.Content = look?.arenaStyleName ?? "";
        arenaNameText.Content = mapType switch
        {
            PreBattleMapType.Mission => campaign?.name ?? "",
            PreBattleMapType.SingleMode => Localizer.GetLocalization("UISingleModePreBattle", "TitleText"),
            PreBattleMapType.GuidEvent => Localizer.GetLocalization("UIGuidEventPreBattle", "TitleText"),
            _ when overrideMapExcelID == HomelandGrid.BoardId => Localizer.GetLocalization("UICard", "TabHomeland"),
            _ => ArenaTitle(look?.arenaLv ?? arenaLv),
        };

        if (mapType != PreBattleMapType.Mission) ShowTitleImages(null, null, "");
        else if (campaign is { IsTutorial: true })
            ShowTitleImages(Find(campaign.normalNameImage), Find(campaign.effectNameImage), Localizer.GetLocalization("MissionNameLeftCategory", campaign.id));
        else
        {
            var language = Localizer.LanguageName is "zh" or "cn" ? Localizer.LanguageName : "en";
            ShowTitleImages(StaticDataGetter.LoadRewardQuestText("RQ_Normal_" + language), StaticDataGetter.LoadRewardQuestText("RQ_Effect_" + language), "");
        }

        static Sprite? Find(string path) => path is "" or NoImage ? null : StaticDataGetter.LoadSpriteInAtlas("", path);
    }

    private void ShowTitleImages(Sprite? name, Sprite? effect, string fallback)
    {
        imgTutorialNormal.Sprite = name;
        imgTutorialNormal.Enabled = name is not null;
        imgTutorialEffect.Sprite = effect;
        imgTutorialEffect.Enabled = effect is not null;
        imgTutorialNormal_Text.Content = name is null ? fallback : "";
    }
}
