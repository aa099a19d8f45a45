/*
 * Follows a mail from its template to the text and rewards a player gets. Written builds the XML
 * form of a template, which the first two tests read back in two ways: for one language, or with
 * all languages kept inside the title. The others check how names are inserted into a text and
 * which arena level a reward carries.
 */
using System.Xml.Linq;

namespace ZarnGame;

public class MailTemplateTests
{
    private static MailRewardExcelEntity Reward(int sequence) =>
        new() { mailId = "Letter", sequence = sequence, rewardType = RewardType.diamond, rewardQuantity = 5 * sequence, arenaLv = 4 };

    private static XDocument Written()
    {
        var template = new MailTemplateExcelEntity { id = "Letter", contentId = "Text", titleNeedLocalize = true };
        template.SetReward(new() { [1] = Reward(1), [2] = Reward(2), [3] = Reward(3) });
        // Chinese has a title but no content for "Text", so the two languages differ in what they
        // provide.
        var texts = template.FeedLocalizeData(new()
        {
            ["en"] = new() { ["MailTitle"] = new() { ["Text"] = "Hello" }, ["MailContent"] = new() { ["Text"] = "Body" } },
            ["zh"] = new() { ["MailTitle"] = new() { ["Text"] = "你好" }, ["MailContent"] = new() { ["Other"] = "別的" } },
        });
        return template.PopulateXML(texts, out _, out _);
    }

    [Fact]
    public void ATemplateReadsBackWithoutItsBrokenAndRepeatedRewards()
    {
        var document = Written();
        // Reward 2 gets an unknown type and reward 3 the sequence of reward 1, so each is dropped
        // for a different reason.
        document.Descendants("Letter_2").Single().SetElementValue("rewardType", "pony");
        document.Descendants("Letter_3").Single().SetElementValue("sequence", 1);
        var read = new MailTemplateExcelEntity();
        read.ParseFromXML(document, "en");

        Assert.Equal(("Letter", "Hello", "Body"), (read.id, read.Title, read.Content));
        // Quantity 5 belongs to reward 1, so the first of a repeated sequence wins. Its arena
        // level of 4 does not come back from the XML and reads as 0.
        Assert.Equal((5, 0), (read.MailReward.Values.Single().rewardQuantity, read.MailReward[1].arenaLv));
    }

    [Fact]
    public void AMailMadeFromXmlKeepsAllLanguagesOfWhatIsLocalised()
    {
        var read = new MailTemplateExcelEntity();
        read.ParseForXmlMail(Written());

        // The title holds a piece of XML with one element for each language, and the language is
        // chosen only when it is shown.
        Assert.Equal(["Hello", "你好"], XElement.Parse(read.Title).Elements().Select(static language => language.Value));
        Assert.Equal("Hello", LocalizeTagConverter.ConvertTagStringToLocalizeString(read.Title));
    }

    [Fact]
    public void ANameCannotBreakOutOfItsPlaceInAMail()
    {
        var data = MailTemplateExcelManager.Instance.GetDataByID("InvitationCodeOwnerReward")!.Compose("a,b</MorviaLocalizeTag>");
        var mail = new MailDBEntity { Content = data.content, contentNeedLocalize = true };

        // The comma and the opening bracket are replaced by look-alikes, because the plain ones
        // would be read as separator and tag when the mail is localized.
        Assert.StartsWith("a，b‹/MorviaLocalizeTag> has entered", mail.LocalizedContent);
    }

    [Fact]
    public void OnlyTheForcingFormKeepsARewardsOwnArena()
    {
        var data = new SendMailData { receivers = ["1"], rewardToSend = [new() { rewardArenaLv = 4 }, new()] };
        var (plain, forced) = (new MailDBEntity(), new MailDBEntity());
        plain.ConstructEntityFromMailData(data, 0, 7);
        forced.ConstructEntityFromMailDataWithForceArenaLv(data, 0, 7);

        // The mail is made for arena 7. The plain form gives both rewards 7, while the forcing
        // form keeps the 4 and fills in 7 only where the reward has no level.
        Assert.Equal([7, 7, 4, 7], plain.RewardListInMail.Concat(forced.RewardListInMail).Select(static reward => reward.rewardArenaLv));
        // A clone does not take the rewards along.
        Assert.Empty(forced.Clone().RewardListInMail);
    }
}
