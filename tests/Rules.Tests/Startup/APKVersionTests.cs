/*
 * Pins how a packed version number, with two decimal digits for each part after the first, is
 * compared, turned into a folder name and printed.
 */
namespace ZarnGame;

public class APKVersionTests
{
    [Theory]
    [InlineData("1020304", "1020399", false)]
    [InlineData("1020304", "1020400", true)]
    [InlineData("1990000", "2000000", true)]
    [InlineData("1020304", "soon", false)]
    [InlineData("", " 100\n", true)]
    public void AClientIsOlderByItsFirstThreePartsOnly(string client, string published, bool isOlder) =>
        Assert.Equal(isOlder, new APKVersion(client).isLessThan(new APKVersion(published)));

    /// <summary>
    /// 2030405 splits into 2, 3, 4 and 5: the first part prints one lower, and build 5 becomes e,
    /// while build 78 becomes +78.
    /// </summary>
    [Theory]
    [InlineData(10000, "00100", "-1.1.00")]
    [InlineData(2030405, "20304", "1.3.4e")]
    [InlineData(12345678, "123456", "11.34.56+78")]
    public void AVersionNamesItsFolderAndIsPrinted(int version, string folder, string printed) =>
        Assert.Equal((folder, printed), (new APKVersion(version).GetVersionStrWithoutBuild(), QuorvelFightVersionParser.GetStrVersion(version)));
}
