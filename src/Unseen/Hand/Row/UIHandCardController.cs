using Engine;

namespace ZarnGame.Unseen;

using static UICardUseCommandViewer;
using static UIHandCardViewer;

/// <summary>
/// Drives the hand that is shown as a row: in the own turn it lets the player click a card, asks that card's questions,
/// and starts over. Battles use <see cref="HandPanel_V3"/> and <see cref="CardUseQuestion"/> instead.
/// </summary>
public sealed partial class UIHandCardController
{
    public enum HandCardFlowState
    {
        Idle = 0,
        Self = 1,
        Rival = 2,
        End = 3,
    }

    private static readonly WorldLocal<UIHandCardController> OfWorld = new(static () => new());

    /// <summary>By the serial ids of their views.</summary>
    private readonly Dictionary<Guid, CardInfo> _cardSerialIdDict = [];

    /// <summary>Cancelled by the next state, so that only one choice cycle runs.</summary>
    private CancellationTokenSource? flow;

    public static UIHandCardController Instance => OfWorld.Value;

    /// <summary>Loads the command viewer ahead of its first use.</summary>
    public Task InitUI() => Commands();

    public async Task ShowCommandCardUI() => await (await Commands()).SetState(UICommandState.Show);

    public async Task HideCommandCardUI() => await (await Commands()).SetState(UICommandState.Hide);

    public void SetState(HandCardFlowState state) => Run(state, TaskUtil.RefreshToken(ref flow)).Forget();

    public async Task AddCardInfos(IEnumerable<CardInfo> infos)
    {
        foreach (var info in infos) await AddCardInfo(info);
        await (await Hand()).PlayLineUp();
    }

    /// <returns>The serial id of the card's view.</returns>
    public async Task<Guid> AddCardInfo(CardInfo info)
    {
        var serialId = await (await Hand()).AddCard(info);
        _cardSerialIdDict[serialId] = info;
        return serialId;
    }

    public async Task RemoveCard(Guid serialId)
    {
        if (_cardSerialIdDict.Remove(serialId)) (await Hand()).RemoveCard(serialId);
    }

    public async Task SetNextCard(int cardId) => (await Hand()).SetNextCard(new CardInfo { CardId = cardId, CardLevel = 1 });

    /// <summary>Whether the card leaves the hand: only a plain confirmation takes it out.</summary>
    public bool HandleCommand(CardInfo info) => info.CardCommand is { IsCommandFine: true } command && command.GetType() == typeof(UICardConfirmCommand);

    /// <summary>This hand leaves the cost to the battle's own check.</summary>
    public bool CheckMana(CardInfo info) => true;

    private static async Task<UIHandCardViewer> Hand() => await UIHandCardViewer.GetInstance() is { } viewer ? viewer : throw NotLoaded();

    private static async Task<UICardUseCommandViewer> Commands() => await UICardUseCommandViewer.GetInstance() is { } viewer ? viewer : throw NotLoaded();

    private static InvalidOperationException NotLoaded() => new("The template of a viewer could not be loaded");

    private async Task Run(HandCardFlowState state, CancellationToken token)
    {
        var (hand, commands) = (await Hand(), await Commands());
        var shown = state switch
        {
            HandCardFlowState.Self => UIHandCardState.Show,
            HandCardFlowState.End => UIHandCardState.Hide,
            _ => UIHandCardState.Idle,
        };
        while (!token.IsCancellationRequested && hand != null && commands != null)
        {
            await Task.WhenAll(hand.SetState(shown), commands.SetState(UICommandState.Hide));
            if (state is not HandCardFlowState.Self || token.IsCancellationRequested) return;
            await GetCard(hand, commands, token);
        }
    }

    /// <summary>One choice cycle: a click on a card, then its questions.</summary>
    private async Task GetCard(UIHandCardViewer hand, UICardUseCommandViewer commands, CancellationToken token)
    {
        if (await hand.GetCard() is not { } serialId || token.IsCancellationRequested) return;
        if (_cardSerialIdDict.GetValueOrDefault(serialId) is not CardInfoBattle { CardCommand: { } command } info) return;
        await commands.SetConfirmCardDisplay(info);
        var moves = Task.WhenAll(hand.SetState(UIHandCardState.Hide), commands.SetState(UICommandState.Show));
        var isAnswered = await commands.HandleCommand(command);
        await moves;
        if (isAnswered && HandleCommand(info)) await RemoveCard(serialId);
    }
}
