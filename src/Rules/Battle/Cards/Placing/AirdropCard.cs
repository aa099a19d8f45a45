/*
 * Places an AirdropNPC that carries this card's id and level.
 */
namespace ZarnGame;

public class AirdropCard : PlacingCard
{
    protected override NPCBase NewNPC(UsingCardInput input) => new AirdropNPC(cardBaseExcel!.id, cardLevelExcel!.cardLevel);
}
