using Engine;

namespace ZarnGame.Client;

/// <summary>Explains an event battle's starting buffs, and marks those that concern a deck.</summary>
public class SingleBattle_BuffInfoPopup : UIPopupBase
{
    [Part] private SingleBattle_BuffInfo_SingleObject entryPattern = null!;

    [NotCopied] private readonly List<SingleBattle_BuffInfo_SingleObject> listObjs = [];

    public void SetData(List<VariableAbilityBuffBase>? buffs, DeckDBEntity? deck) => listObjs.Fill(entryPattern, buffs ?? [], (entry, buff) =>
    {
        entry.SetData(buff);
        entry.SetCheckMark(deck);
    });

    public void Onclick_ClosePopup() => Screens.ClosePopupDirectly<SingleBattle_BuffInfoPopup>();
}
