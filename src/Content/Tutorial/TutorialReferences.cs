/*
 * Checks that mission chains name an existing campaign and title icon, and that the portraits of
 * both tutorial tables exist in the one sprite folder they share.
 */
namespace ZarnGame.Content;

internal sealed class TutorialReferences : IContentReferences
{
    private const string Portraits = "Sprite/Emoji/";

    public void Check(ReferenceChecker check)
    {
        check.Each<CampaignMissionChainExcelEntity>(fight =>
        {
            check.Row<CampaignExcelEntity>(fight.campaignId);
            check.Sprite(fight.TitleIconFolder, fight.TitleIcon);
        });
        check.Each<TutorialExcelEntity>(line => check.Sprite(Portraits, line.portraitPic));
        check.Each<LargeTutorialExcelEntity>(line => check.Sprite(Portraits, line.portraitPic));
    }
}
