using Engine;

namespace ZarnGame.Battle;

// Giving up: a wish, which team-mates may have to share, and then the way out.
public partial class BattleOptionPanel
{
    [Part] public ButtonAnimationComponent btn_Concede = null!;
    [Part] public Text concedeButtonText = null!;

    /// <summary>Whoever stops such a battle keeps the points.</summary>
    private static bool IsForPoints =>
        ClientBattleControllerBase.Instance?.battleSetting.gameMode is EGameMode.PvAISpecialSingleMode or EGameMode.GuildBossFight;

    /// <summary>Whoever stops has no life left, which costs the points that a rule gives for it.</summary>
    private static bool LifeLeftCounts => ClientBattleControllerBase.Instance?.dataModel.allPointRules.Exists(
        static rule => rule.row.FuctionName == nameof(SingleBattlePointCalculateFunction.BloodRatio)) is true;

    private static string Question => !IsForPoints ? "ConcedeQuestion" : LifeLeftCounts ? "StopQuestionLife" : "StopQuestion";

    private EConcedeStatus? Status =>
        inputExecutor is { ownPlayer: { } own } ? ClientBattleControllerBase.Instance?.dataModel.getPlayer(own.playerIndex)?.concedeStatus : null;

    public void RefreshConcedeButton()
    {
        var mode = ClientBattleControllerBase.Instance?.battleSetting.gameMode;
        concedeButtonText.Content = Status is not { } status ? "Error"
            : IsForPoints ? Localizer.GetLocalization("Localization_SingleModePre", "singleModeConcede")
            : Localizer.GetLocalization(s_UIOptionPanel, status switch
            {
                EConcedeStatus.PrepareToConcede => "CancelConcede",
                EConcedeStatus.ConcedeConfirm => "AlreadyConcede",
                _ => "Concede",
            });
        btn_Concede.SetInteractableAndGrey(Status is not null && mode is { } played
            && GameModeExcelManager.Instance.GetDataByGameMode(played) is { canConcede: true });
    }

    public void OnClick_Concede()
    {
        if (InputPanel is not { } panel) return;
        switch (Status)
        {
            case EConcedeStatus.None:
                // It ends the battle, so one stray click must not be enough.
                OverlapUIManager.Instance.Ask(Localizer.GetLocalization(s_UIOptionPanel, Question), () =>
                {
                    if (Status is EConcedeStatus.None) panel.OnClick_Concede(EConcedeAction.WantToConcede);
                });
                break;
            case EConcedeStatus.PrepareToConcede:
                panel.OnClick_Concede(EConcedeAction.CancelConcede);
                break;
            case EConcedeStatus.ConcedeConfirm:
                panel.OnClick_Concede(EConcedeAction.WantToLeave);
                break;
        }
    }
}
