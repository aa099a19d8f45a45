/// <summary>
/// Checks the texts and icons that CutInData makes from templates and tables.
/// </summary>
public class CutInTests
{
    [Fact]
    public void ATemplateNamesPlayersValuesAndNothingTwice()
    {
        var cutIn = new CutInData(ECutInType.Reminder, ECutInDisplayType.Ally, "Cooldown", 3, "{caster} hits {receiver} with {name} {level}: {p0}{p1}")
        {
            name = "Boom", paramList = [2.4f],
        };
        // The caster's name looks like a placeholder and must survive, so inserted text is not
        // searched again. The parameter 2.4 is shown as 2, and {p1} stays because there is no
        // second parameter.
        Assert.Equal("{receiver} hits Bo with Boom 3: 2{p1}", cutIn.GetReplacedContent("{receiver}", "Bo", false, false));
    }

    [Fact]
    public void WhatActedIsNamedByItsTable()
    {
        ShippedContent.Load();
        var card = new CutInData(ECutInType.Card, ECutInDisplayType.Ally, "2", 1, "");
        Assert.Equal((BaseCardExcelManager.Instance.GetDataByID(2)!.cardName, BaseCardExcelManager.Instance.GetDataByID(2)!.imageName),
            (card.name, card.iconName));
        Assert.NotEqual("", card.iconName);
        Assert.NotEqual("", new CutInData(ECutInType.Wonder, ECutInDisplayType.Ally, "MissileBase", 1, "").iconName);
    }
}
