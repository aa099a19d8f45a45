/*
 * Registers steps that open the message popups, and one alert bar, with sample texts. Most steps
 * open a popup with PopupDirectly and fill the instance it returns, so they fail if it returns
 * null. The message step doesn't close the question before it; "all closed" clears up ahead of the
 * longer texts.
 */
using System.Numerics;

namespace ZarnGame.Ui;

/// <summary>The popups that every screen asks and tells with.</summary>
public sealed class MessagesPopupsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        Step("question", () =>
        {
            var popup = Manager.PopupDirectly<TwoButtonPopUpPanel>()!;
            popup.SetText("You lose your seat in the land war and 240 union coins.");
            // These captions belong to this use only: once ForgetCaller has run, the next OnShow
            // puts the template's own back.
            popup.SetTwoButtonText("Stay", "Leave");
            // Runs when the popup is gone, because shouldAutoClose is on by default. The left
            // button has no action and just closes.
            popup.ButtonRightDel = () => Manager.ShowLifeTimeMessage("You have left");
        });
        Step("message above it", () => Manager.PopupDirectly<OneButtonPopUpPanel>()!.InitPanel("Your friend has gone offline."));
        Step("all closed", Manager.ClearPopUp);
        Step("long question", () => Manager.PopupDirectly<TwoButtonScalablePopUpPanel>()!.SetText(
            "The season ends today. Your trophies above 4 000 turn into season coins, your cards and heroes stay, "
            + "and the league starts anew for everybody. Do you want to see the list of the best before it is gone?"));
        Step("long message", () => Manager.PopupDirectly<LargeOneButtonPopUpPanel>()!.InitPanel(
            "While you were away, your union has won the land war. Every member gets a chest for each lot that was held at the end, "
            + "and the three who did most for it get a medal.\n\nThe next war begins on Friday."));
        Step("choice", () =>
        {
            // No delegates are set, so each button closes the popup and runs nothing.
            var popup = Manager.PopupDirectly<ThreeButtonPopUpPanel>()!;
            popup.SetText("Where do you want to put the tower?");
            popup.SetButtonTexts("Here", "Next slot", "Nowhere");
        });
        Step("details", () =>
        {
            // The instance is fetched before it is opened, so that the pivot is set by then. The
            // text follows after the opening, through the same variable, which relies on both
            // calls meaning one instance.
            var popup = Manager.GetPopup<InformationDetailPopup>();
            popup.SetShrinkPivot(new Vector2(0.9f, 0.9f));
            Manager.PopupDirectly<InformationDetailPopup>();
            popup.InitWithComtent(null, "Land war", "Each union holds lots on the map. An attack costs a banner; whoever wins the battle takes the lot.\n\n"
                + "At the end every lot counts, the ones beside your castle twice.");
        });
        Step("something in motion", () => Manager.PopupDirectly<AnimOneButtonPanel>()!.SetData("WaitingSign", "Throw the dice"));
        // Without a second argument the button gets the localized "OK".
        Step("alert over everything", () => Manager.ShowBar<OneButtonBar>().InitPanel("The connection was lost."));
    }
}
