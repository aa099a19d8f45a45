namespace ZarnGame;

/// <summary>Where the client finds its files. Storage paths are relative to the storage's address.</summary>
public static class Config
{
    public const MorviaDeviceType DeviceType = MorviaDeviceType.Android;

    public const string StorageRoot = "/zarn_usa/New/";

    /// <summary>Takes the place of a version or of a device in a storage path.</summary>
    public const string SharedFolder = "Shared";

    /// <summary>{0} is the version without its build number, {1} the device or <see cref="SharedFolder"/>.</summary>
    public const string CLOUD_STORAGE_PATH = StorageRoot + "{0}/{1}/";

    public const string SERVER_APK_VERSION_FILE_NAME = "Version.dat";
    public const string SERVER_STATUS_FILE_NAME = "ServerStatus.dat";
    public const string SERVER_MAINTAIN_STR_FILE_NAME = "Alert_Maintain.dat";
    public const string SERVER_EXCEL_VERSION_FILE_NAME = "ExcelVersion.dat";
    public const string SERVER_MAP_VERSION_FILE_NAME = "MapVersion.dat";
    public const string CLOUD_EXCEL_PREFIX = "excelData/";
    public const string CLOUD_EXCEL_SUFFIX = ".bytes";
    public const string CLOUD_EXCEL_LANGUAGE_PREFIX = "Localization_";
    public const string CLOUD_MAP_PREFIX = "mapData/";
    public const string CLOUD_MAP_SUFFIX = ".txt";

    /// <summary>The name of the folder of asset bundles, and of the manifest in it.</summary>
    public const string BundleFolder = "AssetBundle";

    /// <summary>The client's own version, below <see cref="StreamAddressForLoad"/>.</summary>
    public const string PackagedVersionFile = "Android/Version.dat";

    /// <summary>The folder of the files that ship with the program, with a slash at its end.</summary>
    public static string StreamAddressForLoad { get => Addresses.Packaged; set => Addresses.Packaged = value; }

    public static string StreamAddressForABLoad => StreamAddressForLoad;

    /// <summary>The full address of the folder that all versions share; empty without a storage.</summary>
    public static string CLOUD_SHARE_STORAGE_PATH { get => Addresses.Shared; set => Addresses.Shared = value; }

    /// <summary>A service that returns all meta files in one answer. While empty, they are fetched one by one.</summary>
    public static string META_API_CHECK_URL { get => Addresses.MetaApi; set => Addresses.MetaApi = value; }

    public static string DataServerAddress { get => Addresses.DataServer; set => Addresses.DataServer = value; }

    private static ContextAddresses Addresses => GameContext.Current.Get<ContextAddresses>();

    public static string DeviceFolder(string version) => string.Format(CLOUD_STORAGE_PATH, version, DeviceType);

    public static string SharedFolderOf(string version) => string.Format(CLOUD_STORAGE_PATH, version, SharedFolder);

    public static string TableFile(string name) => CLOUD_EXCEL_PREFIX + name + CLOUD_EXCEL_SUFFIX;

    public static string LanguageFile(string language) => TableFile(CLOUD_EXCEL_LANGUAGE_PREFIX + language);

    public static string MapFile(string name) => CLOUD_MAP_PREFIX + name + CLOUD_MAP_SUFFIX;

    /// <summary>Whether a name from outside can become part of a path: letters, digits, "_", "-" and inner dots.</summary>
    public static bool IsPlainName(string name) =>
        name is [not '.', ..] and [.., not '.'] && name.All(static letter => char.IsLetterOrDigit(letter) || letter is '_' or '-' or '.');

    private sealed class ContextAddresses
    {
        public string Packaged = "";
        public string Shared = "";
        public string MetaApi = "";
        public string DataServer = "NotUsing";
    }
}
