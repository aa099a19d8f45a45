/*
 * Appends an event's notices to the held season's list; an event for another season is dropped,
 * and a null list adds nothing.
 */
namespace ZarnGame.Client;

public sealed class KnockoutFightTimeNotifyEventHandler : TemplateEventHandler<KnockoutFightTimeNotifyEvent>
{
    protected override void Handle(KnockoutFightTimeNotifyEvent incomeEvent)
    {
        if (KnockoutUI.Held is { } held && held.seasonData!.key == incomeEvent.seasonKey) held.fightNotifyList.AddRange(incomeEvent.listNotify ?? []);
    }
}
