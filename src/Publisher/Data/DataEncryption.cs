using System.Security.Cryptography;
using System.Text;
using com.Qyx.Wexa;

namespace Tessiq;

/// <summary>
/// The cipher in which the publisher's other products exchange texts. Equal blocks stay equal in it, so it hides little:
/// what this library keeps for itself goes to <see cref="SecretPreferences"/>.
/// </summary>
public static class DataEncryption
{
    private static string? ownKey;

    /// <summary>32 characters.</summary>
    public static string key
    {
        get => ownKey ?? Library.Key;
        set => ownKey = value;
    }

    public static string EncryptString(string toEncrypt) => Convert.ToBase64String(EncryptBytes(Encoding.UTF8.GetBytes(toEncrypt)));

    public static byte[] EncryptBytes(byte[] toEncryptArray)
    {
        using Aes cipher = CreateCipher();
        return cipher.EncryptEcb(toEncryptArray, PaddingMode.PKCS7);
    }

    /// <summary>None for a text that was not written with this key.</summary>
    public static string? DecryptString(string? toDecrypt)
    {
        if (string.IsNullOrEmpty(toDecrypt))
            return "";
        if (toDecrypt.Length % 4 != 0)
            return null;
        return DecryptBytes(Convert.FromBase64String(toDecrypt)) is { } bytes ? Encoding.UTF8.GetString(bytes) : null;
    }

    public static byte[]? DecryptBytes(byte[] toEncryptArray)
    {
        using Aes cipher = CreateCipher();
        try
        {
            return cipher.DecryptEcb(toEncryptArray, PaddingMode.PKCS7);
        }
        catch (CryptographicException)
        {
            return null;
        }
    }

    private static Aes CreateCipher()
    {
        var cipher = Aes.Create();
        cipher.Key = Encoding.UTF8.GetBytes(key);
        return cipher;
    }
}
