/*
 * Shows the card whose numeric id the token names, and hides the image if the id overflows an int
 * or matches no card.
 */
using Engine;

namespace ZarnGame.Client;

public class MissionSubCardImage : MissionSubMessageImageBase
{
    [Part] public Image cardImage = null!;

    public override void Init(MissionSubMessageParam param)
    {
        var card = int.TryParse(param.param, out var id) ? BaseCardExcelManager.Instance.GetDataByID(id) : null;
        cardImage.Object.Active = card is not null;
        if (card is not null) cardImage.Sprite = StaticDataGetter.LoadUICardSprite(card.imageName);
    }
}
