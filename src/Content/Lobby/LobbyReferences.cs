namespace ZarnGame.Content;

internal sealed class LobbyReferences : IContentReferences
{
    public void Check(ReferenceChecker check)
    {
        // Each requirement has a text for the players who don't meet it yet.
        check.Each<SystemConstraintExcelEntity>(feature => feature.checkAttributes.ForEach(requirement => check.Text(feature.textCategory, requirement)));
        check.Each<AnnouncementExcelEntity>(article =>
        {
            check.Sprite("Sprite/Announcement/", article.tabImage, article.tabxImage, article.bannerImage);
        });
    }
}
