/*
 * Its flags keep the bar through ClearAllUIWithNotImportant and an unforced HideAllUIBase.
 */
namespace ZarnGame.Ui;

/// <summary>Shown while something loads.</summary>
public partial class LoadingBar : UIBarBase
{
    public override bool isImportant => true;

    public override bool isImportantDurringBattle => true;

    public override bool isVeryImportant => true;
}
