/*
 * Shows one starting buff as an icon with its description; SetData must come before SetCheckMark,
 * which judges the deck against the buff that the icon holds.
 */
using Engine;

namespace ZarnGame.Client;

[NeedsRect]
public class SingleBattle_BuffInfo_SingleObject : Component
{
    [Part] private SingleBuffIconInSingleModeMatchMaking singleBuff = null!;
    [Part] private Text txtBuffDesc = null!;

    public void SetData(VariableAbilityBuffBase buff)
    {
        singleBuff.SetData(buff);
        txtBuffDesc.Content = buff.GetDescFormOutSideOfGame();
    }

    public void SetCheckMark(DeckDBEntity? deck) => singleBuff.SetCheckMark(singleBuff.buff?.GetBuffIsActive(deck) == true);
}
