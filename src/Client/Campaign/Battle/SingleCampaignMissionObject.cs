using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The quest of the top bar: its text may hold pictures, and a button opens its explanation.</summary>
public class SingleCampaignMissionObject : SingleBattleMissionObject
{
    [Part] public MissionBarTextManager textManager = null!;
    [Part] public SceneObject infoButton = null!;
    [NotCopied] private MissionExcelEntity? missionExcel;
    [NotCopied] private Action? onClickCallback;

    public bool HasExplanation => missionExcel is { missionAnimPrefab: not ("" or "None") };

    /// <param name="onExplained">Called when the player closes the explanation.</param>
    public void SetDataInBattle(MissionExcelEntity mission, Action onExplained)
    {
        missionExcel = mission;
        onClickCallback = onExplained;
        SetDataInBattle(mission);
        infoButton.Active = HasExplanation;
    }

    public void OnClick_Info()
    {
        if (!HasExplanation) return;
        var popup = Screens.GetPopup<MissionOneButtonPopUpPanel>();
        popup.SetData(missionExcel, GetMissionDesc(missionExcel!));
        popup.ButtonDel = onClickCallback;
        Screens.PopupDirectly<MissionOneButtonPopUpPanel>();
    }

    public override void SetAlpha(float alpha)
    {
        if (!isWin) textManager.SetAlpha(alpha);
    }

    public override void SetMessageText(string text) => textManager.SetText(text);

    public override void SetMessageColor(SKColor color) => textManager.SetTextColor(color);

    /// <summary>For clips of a bar on paper.</summary>
    public void SetTextToGreen() => SetMessageColor(new(20, 123, 0));

    public void OnFinishFadeOut() { }
}
