/*
 * Builds a run of tournament screens from sample data, logged in at a fixed time. It shows the
 * schedule panel first and then registers named steps, which open the popups and panels that hang
 * from the bracket. The order matters: the rules step closes the match popup that the free win
 * filled, and the entrants step closes the rules.
 */
using ProtoBuf;
using static ZarnGame.Client.KnockoutUI;

namespace ZarnGame.Client;

/// <summary>The tournament during its semi-finals: the bracket, and all that opens from it.</summary>
public sealed class KnockoutScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld, new DateTime(2026, 1, 1, 13, 26, 0));
        var panel = Manager.ShowPanel<Knockout_SchedulePanel>();
        var (bracket, topArea) = (panel.scheduleObject, panel.Object.GetComponentInChildren<KO_TopArea>(includeInactive: true)!);
        Step("match", () => bracket.OnClick_OneObject(bracket.GetObject(3, 0)!));
        Step("free win", () => Manager.GetPopup<KO_OneFightInfoPopup>().SetData(new(0, 2, 0)
        {
            status = EKnockoutGameStatus.LeftWin, leftPlayerKey = Held!.participateTable[0].playerKey, leftPlayerStatus = EKnockoutFightPlayerStatus.HasPlayer,
            rightPlayerStatus = EKnockoutFightPlayerStatus.EmptyPlayer,
        }, Held));
        Step("rules", () => Manager.ClosePopupDirectly<KO_OneFightInfoPopup>(topArea.OnClick_Info));
        Step("entrants", () => Manager.ClosePopupDirectly<InformationDetailPopup>(topArea.OnClick_SignTable));
        Step("watch", () => Manager.ShowPanel<Knockout_WatchPanel>().SetData(Held!.getFight(2, 0)!, Held, new()));
        Step("fight", () =>
        {
            // Works on a deep copy, so that putting the own key on the left side leaves the
            // bracket's match with its real players.
            var own = Serializer.DeepClone(Held!.getFight(2, 1)!);
            own.leftPlayerKey = OwnKey;
            Manager.ShowPanel<Knockout_FightPanel>().SetData(own, Held);
        });
    }
}
