using Engine;

namespace ZarnGame.Client;

/// <summary>The crown chest's info, with the crown mission's progress and heroes in place of the actions.</summary>
public class ChestInfoForCrownPanel : ChestInfoPanel
{
    [Part] public SceneObject HasMissionPanel = null!;
    [Part] public Slider imgBar = null!;
    [Part] public Text txtBarValue = null!;
    [Part] public List<Image> imgCharList = [];
    [Part] private Text everyHeroText = null!;
    [Part] public RectTransform populateDesTr = null!;

    /// <summary>Shown to players whose crown chests are doubled.</summary>
    [Part] public List<SceneObject> subsctipionObjs = [];

    [NotCopied] private PlayerMissionDBEntity? mission;

    /// <param name="mission"><c>null</c> while the player has no crown mission.</param>
    public void InitWithCrownMission(SceneObject clickObject, ChestDBEntity myChest, PlayerMissionDBEntity? mission)
    {
        this.mission = mission;
        Init(clickObject, myChest, mission is null ? EChestInfoDisplayType.CrownHasNoData : EChestInfoDisplayType.CrownHasData, EChestInfoDisplayDir.LeftTop);
        HasMissionPanel.Active = mission is not null;
        everyHeroText.Object.Active = CrownMissionLook.EveryHeroCounts;
        ShowHeroes(everyHeroText.Object.Active ? null : mission);
        CrownMissionLook.ShowPrivilege(subsctipionObjs);
        if (mission is null) return;
        var required = mission.GetRequrieProgress();
        imgBar.Value = PieceProgressBarPanel.ShareOf(mission.progress, required);
        txtBarValue.Content = $"{mission.progress}/{required}";
    }

    public void Onclick_DetailInfoPanel()
    {
        var screens = Screens;
        var text = CrownMissionLook.EveryHeroCounts ? Localizer.GetLocalization("UICrownChest", "EveryHero") : mission?.GetMissionDesc();
        screens.GetPanel<DescriptionPopup>(EUIPanelType.Bar).Init(populateDesTr, text ?? "", EShowDirection.Up);
        screens.ShowBar<DescriptionPopup>();
    }

    /// <summary>The heroes whose damage counts, one to an image. The other images are hidden.</summary>
    private void ShowHeroes(PlayerMissionDBEntity? mission)
    {
        List<int> heroes = [.. mission?.getIntIdFromParam().Where(static id => BaseCardExcelManager.Instance.GetDataByID(id) is not null) ?? []];
        foreach (var (index, image) in imgCharList.Index())
        {
            image.Object.Active = index < heroes.Count;
            if (index < heroes.Count) image.Sprite = StaticDataGetter.LoadRoleToken(heroes[index], "");
        }
    }
}
