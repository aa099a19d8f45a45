using Engine;

namespace ZarnGame.Battle;

/// <summary>
/// The last questions before a card is used. Meanwhile the board shows over and over what would happen; each answer
/// changes that.
/// </summary>
public sealed class CardUseQuestion
{
    private UICardUseCommandViewer? viewer;
    private CancellationTokenSource? asking;
    private CancellationTokenSource? preview;

    /// <param name="input">The use as it is aimed so far.</param>
    /// <returns>Whether the player confirmed it; <c>null</c> if the question was interrupted.</returns>
    public async Task<bool?> Ask(AbstractZarnCardBase card, UsingCardInput input, PlayerBase player, IUICardCommand command)
    {
        var token = TaskUtil.RefreshToken(ref asking);
        viewer = await UICardUseCommandViewer.GetInstance();
        if (viewer == null || token.IsCancellationRequested) return null;
        viewer.SetConfirmCardDisplay(
            new CardInfoBattle { CardId = card.cardBaseExcel!.id, CardLevel = card.cardLevelExcel?.cardLevel ?? 1, Card = card, Player = player }).Forget();
        viewer.SetState(UICardUseCommandViewer.UICommandState.Show).Forget();

        EventSystem<CardCommandChangeEvent>.Instance.RegisterListener(ShowPreview);
        var isAnswered = await viewer.HandleCommand(command);
        EventSystem<CardCommandChangeEvent>.Instance.UnregisterListener(ShowPreview);
        return token.IsCancellationRequested ? null : isAnswered && command.IsCommandFine;

        void ShowPreview(CardCommandChangeEvent change)
        {
            // Other battles use the same hub.
            if (!ReferenceEquals(change.Command, command) || ClientBattleControllerBase.Instance is not { } battle) return;
            var ends = TaskUtil.RefreshToken(ref preview);
            try
            {
                var actions = SimulationDACreater.Instance.CreateSimulations(card, battle, input, command);
                viewer!._previewTag.Active = actions.Exists(static action => action is not SimulationDelayDA);
                battle.SimulateDisplayActions(ends, actions);
            }
            catch (Exception fault)
            {
                // The card can be cast without its preview.
                Log.Error($"The preview of {card.GetType().Name} failed: {fault}");
            }
        }
    }

    /// <summary>The player does something else: the questions and the preview go.</summary>
    public void Close()
    {
        TaskUtil.CancelToken(ref asking);
        TaskUtil.CancelToken(ref preview);
        if (viewer != null) viewer.SetState(UICardUseCommandViewer.UICommandState.Hide).Forget();
    }
}
