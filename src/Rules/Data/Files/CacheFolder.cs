namespace ZarnGame;

/// <summary>Where this user's compiled tables and drawn sprites are kept between starts, whatever data folder a game is given.</summary>
public static class CacheFolder
{
    public static string Of(string kind)
    {
        // In a new home the folder doesn't exist yet, and without this option its path would be empty. Some services have no home at all.
        var user = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return Path.Combine(user == "" ? Path.GetTempPath() : user, "TolvaneFight", kind);
    }
}
