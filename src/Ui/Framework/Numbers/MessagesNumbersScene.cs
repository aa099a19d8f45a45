/*
 * Builds one sample of each number and bar widget from a template, gives them starting values and
 * registers two steps that change them. Both steps work on the same sample, so each goes on from
 * the values it finds. MessagesNumbers only holds the references to the widgets.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>Numbers that roll, and bars that fill.</summary>
public sealed class MessagesNumbersScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        // The sample template is for developers.
        Tolerate(ScreenFaultKind.Untranslated);
        // The template is looked up by the name of the component class, so the two have to be
        // renamed together.
        var sample = StaticDataGetter.Templates.Instantiate(nameof(MessagesNumbers), Manager.panelParentTrans)!.GetComponent<MessagesNumbers>()!;
        sample.number.SetNumberForce(12_345_678);
        sample.percentage.SetTitleText("Land held");
        sample.percentage.SetPercentage(62.5f);
        sample.count.UpdateBar(12, 20);
        sample.full.UpdateBar(20, 20, canLevelUp: true);
        // Counted from the current time, so the buff has 30 hours left whenever the scene is
        // built.
        sample.buff.SetData(new PlayerBuffDBEntity { EndTime = TimeControl.GetNowTime() + TimeSpan.FromHours(30) });
        sample.buff.descText.Content = "Twice the coins for every battle won";
        sample.buff.buffImage.Sprite = StaticDataGetter.LoadRewardIcon("money");
        sample.buff.buffImage.Object.Active = true;
        // Rolls up by 4 322 from the number set above.
        Step("roll", () => sample.number.SetNumber(12_350_000, shouldJump: true));
        Step("gain", () =>
        {
            sample.gain.SetNumber(250, numFormat: "+{0}");
            // Goes from 12 to 17 of 20, so this bar gains something without getting full.
            sample.count.UpdateBar(17, 20, addEnergy: true);
            // Goes beyond 100, unlike the 62.5 at the start.
            sample.percentage.SetPercentage(140);
        });
    }
}

/// <summary>One of each.</summary>
[NeedsRect]
public sealed class MessagesNumbers : Component
{
    [Part] public UI_ScrollingNumber number = null!;
    [Part] public LifeTimeScrollingNumberPanel gain = null!;
    [Part] public PercentageBar percentage = null!;
    [Part] public NotFilledImgProgressBarPanel count = null!;
    [Part] public NotFilledImgProgressBarPanel full = null!;
    [Part] public PlayerSingleBuffInfoPanel buff = null!;
}
