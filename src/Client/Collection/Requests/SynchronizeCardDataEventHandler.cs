namespace ZarnGame.Client;

/// <summary>Takes over how often each owned card was used.</summary>
public sealed class SynchronizeCardDataEventHandler : TemplateEventHandler<SynchronizeCardDataEvent>
{
    protected override void Handle(SynchronizeCardDataEvent incomeEvent)
    {
        foreach (var (id, card) in incomeEvent.cardDicFromServer ?? []) Player.playerCard?.GetValueOrDefault(id)?.TotalUseTime = card.TotalUseTime;
    }
}
